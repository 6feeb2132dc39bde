export * from './avatars'
export { isOnboardingComplete } from './isOnboardingComplete'
export { isReadinessQuizComplete, isReadinessQuizStarted, shouldShowReadinessQuiz } from './readinessQuiz'
export type * from './record'
