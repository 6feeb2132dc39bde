import { createContext, type ReactNode, useContext, useState } from 'react'
import { type Watched, watched } from '@/platform/watched'
import { Routes } from './routes'

/** Scrolled further than this, a list collapses the header above it. */
export const HEADER_HIDE_THRESHOLD = 10

const AREAS = [Routes.library, Routes.foods, Routes.recipesTabs, Routes.foodLog, Routes.exploreTab] as const
export type ScrollArea = (typeof AREAS)[number]

type Offsets = Record<ScrollArea, Watched<number>>

const TabScrollContext = createContext<Offsets | null>(null)

/** One offset for each scrolled area; writing one draws nothing. */
export const TabScrollProvider = ({ children }: { children: ReactNode }) => {
  const [offsets] = useState(() => Object.fromEntries(AREAS.map((area) => [area, watched(0)])) as Offsets)
  return <TabScrollContext.Provider value={offsets}>{children}</TabScrollContext.Provider>
}

const isArea = (route: string): route is ScrollArea => AREAS.some((area) => area === route)

/** Nothing outside the provider or for a route without an area. */
export function useTabScroll(route: string): { scrollY: Watched<number> | undefined } | undefined {
  const values = useContext(TabScrollContext)
  return values ? { scrollY: isArea(route) ? values[route] : undefined } : undefined
}

const useArea = (area: ScrollArea) => ({ scrollY: useContext(TabScrollContext)?.[area] })

export const useLibraryScroll = () => useArea(Routes.library)
export const useFoodsScroll = () => useArea(Routes.foods)
export const useRecipesScroll = () => useArea(Routes.recipesTabs)
export const useTrackerScroll = () => useArea(Routes.foodLog)
export const useExploreScroll = () => useArea(Routes.exploreTab)
