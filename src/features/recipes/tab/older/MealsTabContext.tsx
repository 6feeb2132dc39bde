/*
 * Holds which pill of the meals tab is chosen and which half of the parent's own meals, and hands
 * both to the components inside the provider. The state lives in the provider, so it starts anew
 * when that is mounted again.
 */
import { createContext, type ReactNode, use, useMemo, useState } from 'react'

export type MealsInternalTab = 'ideas' | 'all' | 'lists'
export type MyMealsTab = 'favorites' | 'lists'

interface MealsTabState {
  activeTab: MealsInternalTab
  setActiveTab: (tab: MealsInternalTab) => void
  /** Stays as it is while the parent looks at another part of the tab. */
  myMealsActiveTab: MyMealsTab
  setMyMealsActiveTab: (tab: MyMealsTab) => void
}

const MealsTabContext = createContext<MealsTabState | null>(null)

/** Which part of the meals tab shows. */
export function MealsTabProvider({ children }: { children: ReactNode }) {
  const [activeTab, setActiveTab] = useState<MealsInternalTab>('ideas')
  const [myMealsActiveTab, setMyMealsActiveTab] = useState<MyMealsTab>('favorites')
  // The setters of `useState` keep their identity, so the two values are enough as dependencies.
  const state = useMemo(
    () => ({ activeTab, setActiveTab, myMealsActiveTab, setMyMealsActiveTab }),
    [activeTab, myMealsActiveTab],
  )
  return <MealsTabContext value={state}>{children}</MealsTabContext>
}

export function useMealsTabContext(): MealsTabState {
  // Null is the default of the context, so a missing provider throws at once.
  const state = use(MealsTabContext)
  if (!state) throw new Error('useMealsTabContext must be used within a MealsTabProvider')
  return state
}
