import { OnboardingV3Header } from '@/common/headers/OnboardingV3Header'
import { PlainScreen } from '@/common/PlainScreen'
import { type RouteId, Routes, type Screens, STACKS } from '@/core/navigation'

const asked = { component: PlainScreen, options: { headerShown: true, header: OnboardingV3Header } }

const isQuestion = (route: RouteId) => route.startsWith('onboardingV3') && route !== Routes.onboardingV3ProfileGender

/** The first-run questionnaire with the readiness quiz. */
const questionnaire: Screens = Object.fromEntries(STACKS.auth.filter(isQuestion).map((route) => [route, asked]))

/** About a baby that has just been added. */
const ofAddedBaby = { component: PlainScreen, hidesTabBar: true, initialParams: { mode: 'create' } } as const

export const screens = {
  ...questionnaire,
  [Routes.onboardingV3ReadinessQuizLoading]: { component: PlainScreen },
  [Routes.onboardingQuestion]: ofAddedBaby,
  [Routes.onboardingQuestion2]: ofAddedBaby,
  [Routes.onboardingDietary]: ofAddedBaby,
  [Routes.onboardingSuccess]: { ...ofAddedBaby, hidesTabHeader: true },
  [Routes.readinessQuizSummary]: { component: PlainScreen },
  [Routes.readinessQuizArticles]: { component: PlainScreen, hidesTabHeader: true },
} satisfies Screens
