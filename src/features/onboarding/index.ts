export { isOnboardingComplete } from './isOnboardingComplete'
export { isReadinessQuizComplete, isReadinessQuizStarted, shouldShowReadinessQuiz } from './readinessQuiz'
