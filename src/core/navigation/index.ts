export { landOnQuestionnaire, landOnTabs } from './landing'
export { type LazyScreen, lazyScreen, openScreensLoaded, ScreenNotLoaded } from './lazyScreen'
export { leavePagesOfBaby } from './leavePagesOfBaby'
export { goBack, isOpen, navigate, navigationRef, resetRoot, useNavigation } from './navigate'
export { openTracker } from './openTracker'
export { DEFAULT_STACK_NAVIGATOR_OPTIONS, QUIET_ANIMATION, SCREEN_ANIMATION } from './options'
export { openAnew } from './ownPages'
export {
  type CompletedSkillParams,
  type FoodDetailsParams,
  type FoodOtherDetailsParams,
  type LoggedType,
  type ParamsOf,
  type RecipeDetailsParams,
  type ReturnTo,
  type ScreenParams,
  type SearchOrigin,
  useParams,
} from './params'
export { type RouteId, Routes } from './routes'
export type { ScreenDescription, Screens } from './screens'
export { useExploreScroll, useFoodsScroll, useLibraryScroll, useRecipesScroll, useTrackerScroll } from './scroll'
export { FLOWS, type ScreenOf, STACKS, type StackId, TEXTS } from './stacks'
export { useCurrentDay } from './useCurrentDay'
export { usePlace } from './usePlace'
export { useSeenAgain } from './useSeenAgain'
export { useTabLeft } from './useTabLeft'
export { useWhileSeen } from './useWhileSeen'
