import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { Platform } from 'react-native'
import { settings } from './settings'

export const appVersion = nativeApplicationVersion ?? settings.VERSION_NUMBER_NEXT
export const buildNumber = nativeBuildVersion ?? ''
export const platformName = Platform.OS === 'ios' ? 'ios' : 'android'

/** The installed version and the app's page in the platform's store, when the store knows the app. */
export async function storeVersion(): Promise<{ currentVersion: string; storeUrl?: string }> {
  const storeUrl =
    platformName === 'ios'
      ? settings.APPSFLYER_IOS_APP_ID && `https://apps.apple.com/app/id${settings.APPSFLYER_IOS_APP_ID}`
      : settings.APPSFLYER_ANDROID_APP_ID &&
        `https://play.google.com/store/apps/details?id=${settings.APPSFLYER_ANDROID_APP_ID}`
  return { currentVersion: appVersion, storeUrl: storeUrl || undefined }
}
