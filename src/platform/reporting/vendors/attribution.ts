/*
 * Passes attribution calls to AppsFlyer, whose module `lazily` loads at first use. `start` awaits
 * the client and its setup, so a failure reaches the caller; the customer id goes through `send`,
 * which swallows failures.
 */
import { platformName } from '../../appInfo'
import { settings } from '../../settings'
import type { Attribution } from '../types'
import { lazily } from './lazily'

const { client, send } = lazily(() => import('react-native-appsflyer'))

export const attribution: Attribution = {
  start: async (mayTrack) => {
    const { default: appsFlyer, AppsFlyerConsent } = await client()
    await appsFlyer.initSdk({
      devKey: settings.APPSFLYER_DEV_KEY,
      appId: platformName === 'ios' ? settings.APPSFLYER_IOS_APP_ID : settings.APPSFLYER_ANDROID_APP_ID,
      isDebug: false,
      manualStart: false,
      onInstallConversionDataListener: true,
      timeToWaitForATTUserAuthorization: 60,
    })
    // One answer stands for both consents, to the use of data and to personalized ads.
    appsFlyer.setConsentData(new AppsFlyerConsent(settings.APPSFLYER_SUBJECT_TO_GDPR, mayTrack, mayTrack))
  },
  setCustomerUserId: (id) => send(({ default: appsFlyer }) => appsFlyer.setCustomerUserId(id)),
}
