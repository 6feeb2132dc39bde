/*
 * Gathers the screens of every feature and the app's own into one table, from which navigators
 * take what they register. The error screens are imported directly, while the terms and the news
 * load through a dynamic import. The table's keys become the type of the routes that may be
 * registered, so a screen added to a feature's table is known here without further typing.
 */
import { lazyScreen, type RouteId, Routes, type ScreenDescription, type Screens } from '@/core/navigation'
import { screens as account } from '@/features/account/screens'
import { screens as explore } from '@/features/explore/screens'
import { screens as foods } from '@/features/foods/screens'
import { screens as guidedPath } from '@/features/guided-path/screens'
import { screens as home } from '@/features/home/screens'
import { screens as language } from '@/features/language/screens'
import { screens as library } from '@/features/library/screens'
import { screens as mealPlan } from '@/features/meal-plan/screens'
import { screens as olderLogging } from '@/features/older-logging/screens'
import { screens as onboarding } from '@/features/onboarding/screens'
import { screens as progress } from '@/features/progress/screens'
import { screens as recipes } from '@/features/recipes/screens'
import { screens as tracker } from '@/features/tracker/screens'
import { ErrorAuthScreen, ErrorScreen } from './screens/ErrorScreens'

/** The app's own, which belong to no feature. */
const own = {
  [Routes.Error]: { component: ErrorScreen },
  ErrorAuth: { component: ErrorAuthScreen },
  TermsModal: { component: lazyScreen(() => import('./screens/TermsModal').then((module) => module.TermsModal)) },
  [Routes.whatsNew]: {
    component: lazyScreen(() => import('./screens/WhatsNewScreen').then((module) => module.WhatsNewScreen)),
  },
} satisfies Screens

/**
 * Where two tables share a key, the later spread wins without a type error, so route names must
 * stay unique across features.
 */
const screens = {
  ...own,
  ...account,
  ...explore,
  ...foods,
  ...guidedPath,
  ...home,
  ...language,
  ...library,
  ...olderLogging,
  ...mealPlan,
  ...onboarding,
  ...progress,
  ...recipes,
  ...tracker,
}

/** Whatever a navigator registers has a screen. */
export type ScreenRoute = keyof typeof screens

/**
 * The key type rules out a missing screen. The declared return type evens out the entries, so
 * callers can read optional fields such as getId from each of them.
 */
export const screenOf = (route: ScreenRoute): ScreenDescription => screens[route]

/** For names that come from the navigators, which know tabs and whole stacks as well. */
export const findScreen = (name: string): ScreenDescription | undefined => (screens as Screens)[name as RouteId]
