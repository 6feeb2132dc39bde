import { attribution, crashReporting, eventAnalytics, messaging, trackingPermission } from '@/platform/reporting'
import { captureException } from './crashReporting'
import { POSTHOG_EVENTS } from './events/posthog'
import { identifyPostHogUser, initPostHog, trackPostHogOnce } from './posthog'

/** In the background: no screen waits for the vendors, and what is sent before they are ready waits in order. */
export function initAnalytics(): void {
  eventAnalytics.start().then(initPostHog).catch(captureException)
}

/** Starts attribution, which reads the permission to track but never asks for it. */
export async function initAnalyticsAppReady(): Promise<void> {
  const { granted } = await trackingPermission.get()
  await attribution.start(granted)
}

export const requestTrackingPermission = () => trackingPermission.request()

export const setCustomerUserId = (id: string): void => attribution.setCustomerUserId(id)

/** Tells crash reporting, event analytics and product analytics who is signed in. */
export async function identifyUser({ id, email }: { id: string; email?: string | null }): Promise<void> {
  const identity = email?.trim() ? email.toLowerCase() : id
  crashReporting.setUser({ id, email: email || undefined })
  if (identity) await eventAnalytics.identify(identity)
  identifyPostHogUser({ id, email })
}

export const logAppOpen = (): Promise<boolean> => trackPostHogOnce(POSTHOG_EVENTS.firstAppOpened)

export const { logCustomEvent, setCustomUserAttribute, incrementCustomUserAttribute } = messaging
