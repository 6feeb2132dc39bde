export { lazyScreen } from './lazyScreen'
export { goBack, navigate, navigationRef, resetRoot, useNavigation } from './navigate'
export { DEFAULT_STACK_NAVIGATOR_OPTIONS, SCREEN_ANIMATION } from './options'
export type { RouteParams } from './params'
export { type RouteId, Routes } from './routes'
export {
  useExploreScroll,
  useFoodsScroll,
  useLibraryScroll,
  useRecipesScroll,
  useTrackerScroll,
} from './tabs/scroll'
