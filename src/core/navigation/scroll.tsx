import { createContext, type ReactNode, useContext } from 'react'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'
import { Routes } from './routes'

/** Scrolled further than this, a list collapses the header above it. */
export const HEADER_HIDE_THRESHOLD = 10

const AREAS = [Routes.library, Routes.foods, Routes.recipesTabs, Routes.foodLog, Routes.exploreTab] as const
export type ScrollArea = (typeof AREAS)[number]

const TabScrollContext = createContext<Record<ScrollArea, SharedValue<number>> | null>(null)

/** One offset for each scrolled area; writing one draws nothing. */
export const TabScrollProvider = ({ children }: { children: ReactNode }) => {
  const library = useSharedValue(0)
  const foods = useSharedValue(0)
  const recipesTabs = useSharedValue(0)
  const foodLog = useSharedValue(0)
  const exploreTab = useSharedValue(0)
  return (
    <TabScrollContext.Provider value={{ library, foods, recipesTabs, foodLog, exploreTab }}>
      {children}
    </TabScrollContext.Provider>
  )
}

const isArea = (route: string): route is ScrollArea => AREAS.some((area) => area === route)

/** Nothing outside the provider or for a route without an area. */
export function useTabScroll(route: string): { scrollY: SharedValue<number> | undefined } | undefined {
  const values = useContext(TabScrollContext)
  return values ? { scrollY: isArea(route) ? values[route] : undefined } : undefined
}

const useArea = (area: ScrollArea) => ({ scrollY: useContext(TabScrollContext)?.[area] })

export const useLibraryScroll = () => useArea(Routes.library)
export const useFoodsScroll = () => useArea(Routes.foods)
export const useRecipesScroll = () => useArea(Routes.recipesTabs)
export const useTrackerScroll = () => useArea(Routes.foodLog)
export const useExploreScroll = () => useArea(Routes.exploreTab)
