/*
 * Sends product events and person properties to PostHog through one client, created at first use.
 * `start` awaits it and passes a failure on; the others go through `send`, which keeps their
 * order, so an `identify` gets there before a `capture` made after it.
 */
import type { PostHog } from 'posthog-react-native'
import { platformName } from '../../appInfo'
import { settings } from '../../settings'
import type { EventProperties, ProductAnalytics } from '../types'
import { lazily } from './lazily'

type JsonProperties = Parameters<PostHog['setPersonPropertiesForFlags']>[0]

/** What callers send is JSON, which their records of unknown values don't say. */
const json = (properties: EventProperties = {}) => properties as JsonProperties

const { client, send } = lazily(async () => {
  const { PostHog } = await import('posthog-react-native')
  const posthog = new PostHog(settings.POSTHOG_API_KEY, {
    host: settings.POSTHOG_HOST || undefined,
    flushInterval: 30_000,
    captureAppLifecycleEvents: false,
    evaluationContexts: [platformName],
  })
  // PostHog reads its stored state first, so waiting calls meet the identity kept from the last
  // run.
  await posthog.ready()
  return posthog
})

export const productAnalytics: ProductAnalytics = {
  start: async () => void (await client()),
  identify: (id, properties) =>
    send((posthog) => {
      posthog.identify(id, json(properties))
      // Feature flags can be evaluated with these properties before the server has processed them;
      // false leaves out an extra reload of the flags.
      posthog.setPersonPropertiesForFlags(json(properties), false)
    }),
  capture: (event, properties) => send((posthog) => posthog.capture(event, json(properties))),
  setPersonProperties: (properties) =>
    send((posthog) => posthog.setPersonProperties(json(properties), undefined, false)),
  reset: () => send((posthog) => posthog.reset()),
}
