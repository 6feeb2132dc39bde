/*
 * Shares one flag, and the means to change it, between the parts of the foods tab, starting with
 * the filters visible.
 */
import { createContext, type ReactNode, use, useMemo, useState } from 'react'

type FoodsTab = {
  /** False while the parent reads on down the list: the header gives way. */
  areFiltersVisible: boolean
  setFiltersVisibility: (isVisible: boolean) => void
}

const FoodsTabContext = createContext<FoodsTab | null>(null)

export function FoodsTabProvider({ children }: { children: ReactNode }) {
  const [areFiltersVisible, setFiltersVisibility] = useState(true)
  // Memoised so that consumers draw again only when the flag changes; React keeps the setter the
  // same.
  const tab = useMemo(() => ({ areFiltersVisible, setFiltersVisibility }), [areFiltersVisible])
  return <FoodsTabContext value={tab}>{children}</FoodsTabContext>
}

export function useFoodsTabContext(): FoodsTab {
  const tab = use(FoodsTabContext)
  if (!tab) throw new Error('useFoodsTabContext must be used within a FoodsTabProvider')
  return tab
}
