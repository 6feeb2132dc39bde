/*
 * Takes the browser's version and store address from the settings, and reports 'android' as the
 * platform.
 */
import { settings } from './settings'

export const appVersion = settings.VERSION_NUMBER_NEXT
export const buildNumber = ''
export const platformName = 'android' as 'android' | 'ios'

export const storeVersion = async (): Promise<{ currentVersion: string; storeUrl?: string }> => ({
  currentVersion: appVersion,
  storeUrl: settings.WEB_ORIGIN || undefined,
})
