import { useEffect } from 'react'
import { BRAZE_EVENTS, logCustomEvent, POSTHOG_EVENTS, trackOnboardingScreenViewed, trackPostHog } from '@/core/reports'

/** Once for each time that a screen is opened, not when a parent comes back to it. */
export function useScreenViewed(screen: string | undefined, { isToldToMessaging = false } = {}): void {
  useEffect(() => {
    if (!screen) return
    trackOnboardingScreenViewed(screen)
    if (isToldToMessaging) logCustomEvent(BRAZE_EVENTS.OnboardingScreenViewed, { screen })
  }, [screen, isToldToMessaging])
}

export const trackResponse = (screen: string, response: string | readonly string[]): void =>
  trackPostHog(POSTHOG_EVENTS.onboardingResponse, { screen, response })
