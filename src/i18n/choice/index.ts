export { changeLanguage } from './changeLanguage'
export {
  shouldTrackFirstInstallLanguageEvents,
  trackOnboardingLanguageSelected,
  trackOnboardingScreenViewed,
  trackWelcomeOnboardingResponse,
} from './firstInstall'
