/*
 * Maps onboarding routes to lazily loaded screens and their navigation options, as one object that
 * is checked against Screens. The steps of the first questions pass through step, which puts them
 * under the shared header, and routes that share a component are spread in by each with one common
 * description. Nothing in such a description tells its routes apart. The routes for an added baby
 * take their settings from ofAddedBaby instead, and a few others are described in place without
 * the header.
 */
import { OnboardingV3Header } from '@/common/headers/OnboardingV3Header'
import { lazyScreen, type RouteId, Routes, type ScreenDescription, type Screens } from '@/core/navigation'

/**
 * Read off ScreenDescription, so step accepts exactly what a description may hold, and a change
 * there needs no edit here.
 */
type Component = ScreenDescription['component']

/** A step of the first questions, under their header. */
const step = (component: Component): ScreenDescription => ({
  component,
  options: { headerShown: true, header: OnboardingV3Header },
})

/**
 * Made once when the module loads, and the same object then serves fourteen routes. A change to
 * its options reaches all of them, so a route that needs its own header must leave the list and
 * get its own description. The import sits inside a function, so it does not start here but when
 * that function is called.
 */
const question = step(lazyScreen(() => import('./questions/QuestionScreen').then((module) => module.QuestionScreen)))
const meeting = step(lazyScreen(() => import('./experts/MeetScreen').then((module) => module.MeetScreen)))
/**
 * Two routes with Meet in their name, those of Lumi and Brenna, are listed under this description
 * and so open AdviceScreen, not MeetScreen.
 */
const advice = step(lazyScreen(() => import('./experts/AdviceScreen').then((module) => module.AdviceScreen)))
/**
 * Each of the four quiz topics has one route under this description and a second one under
 * details.
 */
const quiz = step(lazyScreen(() => import('./quiz/QuizQuestionScreen').then((module) => module.QuizQuestionScreen)))
const details = step(lazyScreen(() => import('./quiz/QuizDetailsScreen').then((module) => module.QuizDetailsScreen)))

/**
 * Object.fromEntries gives plain string keys, so the cast is needed to keep the listed routes in
 * the type of screens. The description is shared, not copied: routes a and b with description d
 * give { a: d, b: d }, both pointing to the same d. An empty list adds nothing.
 */
const each = <Route extends RouteId>(routes: readonly Route[], description: ScreenDescription) =>
  Object.fromEntries(routes.map((route) => [route, description])) as Record<Route, ScreenDescription>

/** About a baby that has just been added. */
const ofAddedBaby = { hidesTabBar: true, initialParams: { mode: 'create' } } as const

/**
 * A later entry wins over an earlier one with the same key, so a route belongs in one place only:
 * in a list and again further down, it would silently take the lower description. satisfies checks
 * the entries and still keeps the exact keys in the exported type.
 */
export const screens = {
  ...each(
    [
      Routes.onboardingV3BornBefore37Weeks,
      Routes.onboardingV3DoctorAdvice,
      Routes.onboardingV3StartedSolids,
      Routes.onboardingV3Concerns,
      Routes.onboardingV3Allergens,
      Routes.onboardingV3Eczema,
      Routes.onboardingV3Milk,
      Routes.onboardingV3MilkType,
      Routes.onboardingV3Supplements,
      Routes.onboardingV3DietaryRestrictions,
      Routes.onboardingV3DoubledBirthWeight,
      Routes.onboardingV3DoctorWeightGainConcern,
      Routes.onboardingV3MedicalConcerns,
      Routes.onboardingV3Cpr,
    ],
    question,
  ),
  ...each([Routes.onboardingV3MeetDrQ, Routes.onboardingV3MeetPerrin, Routes.onboardingV3MeetDrPellam], meeting),
  ...each(
    [
      Routes.onboardingV3MeetLumi,
      Routes.onboardingV3MeetBrenna,
      Routes.onboardingV3DrQAdvice,
      Routes.onboardingV3PerrinAdvice,
      Routes.onboardingV3PellamAdvice,
    ],
    advice,
  ),
  ...each(
    [
      Routes.onboardingV3HeadControlQuestion,
      Routes.onboardingV3SittingAbilityQuestion,
      Routes.onboardingV3ReachingGrabbingQuestion,
      Routes.onboardingV3InterestInFoodQuestion,
    ],
    quiz,
  ),
  ...each(
    [
      Routes.onboardingV3HeadControlDetails,
      Routes.onboardingV3SittingAbilityDetails,
      Routes.onboardingV3ReachingGrabbingDetails,
      Routes.onboardingV3InterestInFoodDetails,
    ],
    details,
  ),
  [Routes.onboardingV3ProfileGender]: step(
    lazyScreen(() => import('./profile/ProfileGenderScreen').then((module) => module.OnboardingV3ProfileGenderScreen)),
  ),
  [Routes.onboardingV3ProfileName]: step(
    lazyScreen(() => import('./profile/ProfileNameScreen').then((module) => module.OnboardingV3ProfileNameScreen)),
  ),
  [Routes.onboardingV3ProfileBirthDate]: step(
    lazyScreen(() =>
      import('./profile/ProfileBirthDateScreen').then((module) => module.OnboardingV3ProfileBirthDateScreen),
    ),
  ),
  [Routes.onboardingV3Disclaimer]: step(
    lazyScreen(() => import('./profile/DisclaimerScreen').then((module) => module.OnboardingV3DisclaimerScreen)),
  ),
  [Routes.onboardingV3FeelReady]: step(
    lazyScreen(() => import('./questions/FeelReadyScreen').then((module) => module.OnboardingV3FeelReadyScreen)),
  ),
  [Routes.onboardingV3Emotions]: step(
    lazyScreen(() => import('./experts/EmotionsScreen').then((module) => module.OnboardingV3EmotionsScreen)),
  ),
  [Routes.onboardingV3MeetLumiAndBrenna]: step(
    lazyScreen(() =>
      import('./experts/MeetLumiAndBrennaScreen').then((module) => module.OnboardingV3MeetLumiAndBrennaScreen),
    ),
  ),
  [Routes.onboardingV3ReadinessQuizLoading]: {
    component: lazyScreen(() =>
      import('./quiz/ReadinessQuizLoadingScreen').then((module) => module.OnboardingV3ReadinessQuizLoadingScreen),
    ),
  },
  [Routes.onboardingV3SuccessQuiz]: step(
    lazyScreen(() => import('./quiz/SuccessQuizScreen').then((module) => module.OnboardingV3SuccessQuizScreen)),
  ),
  [Routes.onboardingV3QuizNotReady]: step(
    lazyScreen(() => import('./quiz/QuizNotReadyScreen').then((module) => module.OnboardingV3QuizNotReadyScreen)),
  ),
  [Routes.onboardingV3Summary]: step(
    lazyScreen(() => import('./summary/SummaryScreen').then((module) => module.OnboardingV3SummaryScreen)),
  ),
  [Routes.onboardingQuestion]: {
    ...ofAddedBaby,
    component: lazyScreen(() =>
      import('./added-baby/SolidsQuestion').then((module) => module.OnboardingQuestionScreen),
    ),
  },
  [Routes.onboardingQuestion2]: {
    ...ofAddedBaby,
    component: lazyScreen(() =>
      import('./added-baby/SolidsQuestion').then((module) => module.OnboardingQuestionScreen2),
    ),
  },
  [Routes.onboardingDietary]: {
    ...ofAddedBaby,
    component: lazyScreen(() =>
      import('./added-baby/OnboardingDietaryScreen').then((module) => module.OnboardingDietaryScreen),
    ),
  },
  [Routes.onboardingSuccess]: {
    ...ofAddedBaby,
    hidesTabHeader: true,
    component: lazyScreen(() =>
      import('./added-baby/OnboardingEverythingIsReady').then((module) => module.OnboardingEverythingIsReady),
    ),
  },
  [Routes.readinessQuizSummary]: {
    component: lazyScreen(() =>
      import('./readiness/ReadinessQuizSummaryScreen').then((module) => module.ReadinessQuizSummaryScreen),
    ),
  },
  [Routes.readinessQuizArticles]: {
    component: lazyScreen(() =>
      import('./readiness/ReadinessQuizArticlesScreen').then((module) => module.ReadinessQuizArticlesScreen),
    ),
    hidesTabHeader: true,
  },
} satisfies Screens
