/*
 * Lets sound play even when the phone is switched to silent.
 */
import { setAudioModeAsync } from 'expo-audio'

export const playInSilentMode = (): Promise<void> => setAudioModeAsync({ playsInSilentMode: true })
