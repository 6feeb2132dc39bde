/*
 * Sends the onboarding events to product analytics. Whether a language choice is the first one
 * follows from the language selected so far, which the caller passes in.
 */
import type { Language } from '@/i18n/language'
import { POSTHOG_EVENTS } from './events/posthog'
import { trackPostHog } from './posthog'

export const shouldTrackFirstInstallLanguageEvents = (selectedLanguage: Language | null): boolean =>
  selectedLanguage === null

export const trackOnboardingScreenViewed = (screen: string): void =>
  trackPostHog(POSTHOG_EVENTS.onboardingScreenViewed, { screen })

/** Answers whether this was the first choice of the installation. */
export function trackOnboardingLanguageSelected(choice: {
  languageCode: Language
  selectedLanguage: Language | null
}): boolean {
  // `selectedLanguage` has to be the value from before this choice: once the new one is passed
  // here, it is no longer null and the event is left out.
  const { languageCode, selectedLanguage } = choice
  const isFirst = shouldTrackFirstInstallLanguageEvents(selectedLanguage)
  if (isFirst) trackPostHog(POSTHOG_EVENTS.onboardingLanguageSelected, { languageCode })
  return isFirst
}

export const trackWelcomeOnboardingResponse = (response: 'get_started' | 'login'): void =>
  trackPostHog(POSTHOG_EVENTS.onboardingResponse, { screen: 'welcome', response })
