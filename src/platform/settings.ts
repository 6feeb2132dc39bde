/*
 * Reads the settings from Expo's config, or gives an empty object without them.
 */
import Constants from 'expo-constants'
import type { Settings } from './settingsTable'

export const settings = (Constants.expoConfig?.extra?.settings ?? {}) as Settings
