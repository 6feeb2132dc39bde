import { Routes } from '@/core/navigation/routes'
import type { ScrollArea } from '@/core/navigation/scroll'
import { findScreen } from '../screens'

const openScreen = (focused: string | undefined) => (focused ? findScreen(focused) : undefined)

/** `focused` is the focused screen of the tab's own stack, undefined before the stack has a state. */
export const isTabBarHidden = (focused: string | undefined) => openScreen(focused)?.hidesTabBar === true

/** What decides about the header of a tab: the scroll offset of an area, or the focused screen alone. */
export function headerRuleOf(tab: string, focused: string | undefined): { area: ScrollArea } | { isHidden: boolean } {
  if (tab === Routes.home && focused === Routes.tracker) return { area: Routes.foodLog }
  if (tab === Routes.library && focused === Routes.libraryCategoryDetail) return { isHidden: true }
  if (tab === Routes.library || tab === Routes.foods || tab === Routes.recipesTabs || tab === Routes.exploreTab) {
    return { area: tab }
  }
  return { isHidden: openScreen(focused)?.hidesTabHeader === true }
}
