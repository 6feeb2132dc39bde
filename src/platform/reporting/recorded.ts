/*
 * Plays the reporting services by turning their calls into records of a sink, a kind, a name and
 * properties, which `record` takes in order. Calls with nothing to show do nothing or give back a
 * neutral answer. Crash reports take a longer way: they pass the filters handed over at the start,
 * and what the filters reject is not recorded.
 */
import { record } from './recorder'
import type {
  Attribution,
  CrashDetails,
  CrashEvent,
  CrashFilters,
  CrashReporting,
  EventAnalytics,
  Messaging,
  ProductAnalytics,
  Reporting,
  ScreenRecording,
} from './types'

const eventAnalytics: EventAnalytics = {
  start: async () => {},
  identify: async (id) => record({ sink: 'mixpanel', kind: 'identify', name: id }),
  track: (event, properties) => record({ sink: 'mixpanel', kind: 'event', name: event, properties }),
  people: {
    set: (properties) => record({ sink: 'mixpanel', kind: 'people', name: 'set', properties }),
    // The name becomes the key: `setOnce('plan', 'free')` is recorded with the properties { plan:
    // 'free' }.
    setOnce: (name, value) =>
      record({ sink: 'mixpanel', kind: 'people', name: 'setOnce', properties: { [name]: value } }),
    increment: (name, amount) => record({ sink: 'mixpanel', kind: 'increment', name, properties: { amount } }),
  },
}

const productAnalytics: ProductAnalytics = {
  start: async () => {},
  identify: (id, properties) => record({ sink: 'posthog', kind: 'identify', name: id, properties }),
  capture: (event, properties) => record({ sink: 'posthog', kind: 'event', name: event, properties }),
  setPersonProperties: (properties) => record({ sink: 'posthog', kind: 'people', name: 'set', properties }),
  reset: () => record({ sink: 'posthog', kind: 'reset' }),
}

/**
 * Email, first name and custom attributes all end here, so a removed attribute shows up as one
 * whose value is null.
 */
const setAttribute = (name: string, value: unknown) =>
  record({ sink: 'braze', kind: 'attribute', name, properties: { value } })

const messaging: Messaging = {
  changeUser: (id) => record({ sink: 'braze', kind: 'identify', name: id }),
  setEmail: (email) => setAttribute('email', email),
  setFirstName: (name) => setAttribute('first_name', name),
  setCustomUserAttribute: setAttribute,
  // A call without an amount is recorded as { amount: 1 }, the same default that the vendor's side
  // uses.
  incrementCustomUserAttribute: (name, amount = 1) =>
    record({ sink: 'braze', kind: 'increment', name, properties: { amount } }),
  logCustomEvent: (event, properties) => record({ sink: 'braze', kind: 'event', name: event, properties }),
  requestPushPermission: () => {},
  getLaunchLink: async () => undefined,
}

const screenRecording: ScreenRecording = {
  start: () => {},
  sendEvent: (event) => record({ sink: 'clarity', kind: 'event', name: event }),
}

const attribution: Attribution = {
  start: async (mayTrack) => record({ sink: 'appsflyer', kind: 'event', name: 'start', properties: { mayTrack } }),
  setCustomerUserId: (id) => record({ sink: 'appsflyer', kind: 'identify', name: id }),
}

/**
 * Set by `start`, which has to come first: without filters no event is kept, and the report is
 * dropped.
 */
let filters: CrashFilters | undefined

/**
 * The filter gets the tags as part of the event and may change message and tags or return null.
 * Contexts are merged in afterwards, so one with the same name as a tag replaces it.
 */
function reportCrash(kind: 'error' | 'message', event: CrashEvent, { tags, contexts }: CrashDetails, cause?: unknown) {
  const kept = filters?.filterEvent({ ...event, tags }, cause)
  if (kept) record({ sink: 'sentry', kind, name: kept.message, properties: { ...kept.tags, ...contexts } })
}

/**
 * An Error gives its message and a string itself; a thrown object such as { code: 4 } becomes the
 * text {"code":4}.
 */
const messageOf = (error: unknown): string =>
  error instanceof Error ? error.message : typeof error === 'string' ? error : JSON.stringify(error)

const crashReporting: CrashReporting = {
  start: (given) => {
    filters = given
  },
  // The error itself goes along as the cause, so the filter can judge more than its message.
  // Warnings have no cause.
  captureException: (error, details = {}) =>
    reportCrash('error', { message: messageOf(error), level: 'error' }, details, error),
  captureWarning: (message, details = {}) => reportCrash('message', { message, level: 'warning' }, details),
  setUser: (user) => record({ sink: 'sentry', kind: 'identify', name: user.id, properties: user }),
  wrap: (root) => root,
  registerNavigation: () => {},
}

/** Every reporting service played by the recorder. */
export const recorded: Reporting = {
  eventAnalytics,
  productAnalytics,
  messaging,
  screenRecording,
  attribution,
  crashReporting,
}
