/*
 * Sends events and profile changes to Mixpanel through one client, created at first use. `start`
 * and `identify` await it and pass failures to their caller; the other calls go through `send`,
 * which swallows them.
 */
import { settings } from '../../settings'
import type { EventAnalytics } from '../types'
import { lazily } from './lazily'

const { client, send } = lazily(async () => {
  const { Mixpanel } = await import('mixpanel-react-native')
  const mixpanel = new Mixpanel(settings.MIXPANEL_TOKEN_PROD ?? '', true)
  // Calls held back by `send` run after this, so none meets a client that isn't initialized.
  await mixpanel.init()
  return mixpanel
})

export const eventAnalytics: EventAnalytics = {
  start: async () => void (await client()),
  identify: async (id) => (await client()).identify(id),
  track: (event, properties) => send((mixpanel) => mixpanel.track(event, properties)),
  people: {
    set: (properties) => send((mixpanel) => mixpanel.getPeople().set(properties)),
    setOnce: (name, value) => send((mixpanel) => mixpanel.getPeople().setOnce(name, value)),
    increment: (name, amount) => send((mixpanel) => mixpanel.getPeople().increment(name, amount)),
  },
}
