export { isOnboardingComplete } from './isOnboardingComplete'
