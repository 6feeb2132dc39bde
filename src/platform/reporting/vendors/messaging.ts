/*
 * Passes messaging calls to Braze, which is initialized once at first use with the platform's key.
 * Calls go through `send`, which swallows failures; `getLaunchLink` awaits the client itself
 * because it has to give an answer.
 */
import { platformName } from '../../appInfo'
import { settings } from '../../settings'
import type { Messaging } from '../types'
import { lazily } from './lazily'

const { client, send } = lazily(async () => {
  const key = platformName === 'ios' ? settings.BRAZE_IOS_API_KEY : settings.BRAZE_ANDROID_API_KEY
  // `lazily` keeps the rejected promise, so after this every `send` does nothing and
  // `getLaunchLink` rejects, until the app is started again.
  if (!key) throw new Error('Messaging has no key')
  const { default: braze } = await import('@braze/react-native-sdk')
  braze.initialize(key, settings.BRAZE_ENDPOINT)
  return braze
})

export const messaging: Messaging = {
  changeUser: (id) => send((braze) => braze.changeUser(id)),
  setEmail: (email) => send((braze) => braze.setEmail(email)),
  setFirstName: (name) => send((braze) => braze.setFirstName(name)),
  setCustomUserAttribute: (name, value) =>
    send((braze) =>
      value === null ? braze.unsetCustomUserAttribute(name) : braze.setCustomUserAttribute(name, value, false),
    ),
  incrementCustomUserAttribute: (name, amount = 1) => send((braze) => braze.incrementCustomUserAttribute(name, amount)),
  logCustomEvent: (event, properties) => send((braze) => braze.logCustomEvent(event, properties)),
  requestPushPermission: () =>
    send((braze) => braze.requestPushPermission({ alert: true, sound: true, badge: true, provisional: false })),
  getLaunchLink: async () => {
    const braze = await client()
    // The answer is undefined when no push opened the app, and also when the push carried no link.
    return new Promise((resolve) => braze.getInitialPushPayload((push) => resolve(push?.url || undefined)))
  },
}
