import type { Messaging } from '../types'
import { lazily } from './lazily'

const { client, send } = lazily(async () => (await import('@braze/react-native-sdk')).default)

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
    return new Promise((resolve) => braze.getInitialPushPayload((push) => resolve(push?.url || undefined)))
  },
}
