import { differenceInDays } from 'date-fns/differenceInDays'
import { differenceInMonths } from 'date-fns/differenceInMonths'
import { differenceInYears } from 'date-fns/differenceInYears'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { store } from '@/core/store/access'
import { fastStorage, readFlag, settings, writeFlag } from '@/platform'
import { type EventProperties, productAnalytics } from '@/platform/reporting'
import { captureException } from './crashReporting'
import { POSTHOG_EVENTS } from './events/posthog'

/** The active baby's birth date as the service gives it, in the fast store. */
export const ACTIVE_BABY_DOB_STORAGE_KEY = 'active_baby_dob'

/** Sent once for each installation. */
export const ONE_TIME_EVENTS: readonly string[] = [
  POSTHOG_EVENTS.firstAppOpened,
  POSTHOG_EVENTS.experienceVersionSelected,
]

/** None where no key is configured: then nothing is sent. */
export const getPostHogClient = () => (settings.POSTHOG_API_KEY ? productAnalytics : undefined)

export async function initPostHog(): Promise<void> {
  try {
    await getPostHogClient()?.start()
  } catch (error) {
    captureException(error)
  }
}

function reporting(send: () => void): void {
  try {
    send()
  } catch (error) {
    captureException(error)
  }
}

function babyAge(): EventProperties {
  const dob = parseISO(fastStorage.getString(ACTIVE_BABY_DOB_STORAGE_KEY) ?? '')
  if (!isValid(dob)) return {}
  const now = new Date()
  return {
    babyAgeDays: differenceInDays(now, dob),
    babyAgeMonths: differenceInMonths(now, dob),
    babyAgeYears: differenceInYears(now, dob),
  }
}

function withTrackingProperties(properties?: EventProperties): EventProperties {
  const { selectedLanguage } = store.getState().persistedSettings
  return { ...(selectedLanguage && { appLanguage: selectedLanguage }), ...babyAge(), ...properties }
}

export const trackPostHog = (event: string, properties?: EventProperties): void =>
  reporting(() => getPostHogClient()?.capture(event, withTrackingProperties(properties)))

/** Sends one of the one-time events unless this installation has sent it, and answers whether it did. */
export async function trackPostHogOnce(event: string, properties?: EventProperties): Promise<boolean> {
  const client = getPostHogClient()
  if (!client || !ONE_TIME_EVENTS.includes(event)) return false
  try {
    const mark = `POSTHOG_ONE_TIME_EVENT_${event}`
    // Installations that were updated may still carry the older mark.
    if ((await readFlag(mark)) || (await readFlag(`AMP_ONE_TIME_EVENT_${event}`))) return false
    client.capture(event, withTrackingProperties(properties))
    await writeFlag(mark, true)
    return true
  } catch (error) {
    captureException(error)
    return false
  }
}

export function identifyPostHogUser({ id, email }: { id?: string | null; email?: string | null }): void {
  if (!id) return
  reporting(() => getPostHogClient()?.identify(id, { external_id: id, ...(email && { email: email.toLowerCase() }) }))
}

/** An absent value leaves the person's property alone, null empties it. */
export function setPostHogUserProperties(properties: EventProperties): void {
  const given = Object.entries(properties).filter(([, value]) => value !== undefined)
  if (given.length > 0) reporting(() => getPostHogClient()?.setPersonProperties(Object.fromEntries(given)))
}

export const resetPostHog = (): void => reporting(() => getPostHogClient()?.reset())
