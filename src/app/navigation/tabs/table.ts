/*
 * Ties each tab route to what opens behind it and to how its button looks and reads. Home, library
 * and explore bring a navigator from the stacks, while foods and recipes take the component
 * registered for their route in the screens. The table is a plain constant: it holds components
 * and keys but draws nothing itself.
 */
import BookOpenText from 'lucide-react-native/icons/book-open-text'
import Carrot from 'lucide-react-native/icons/carrot'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import House from 'lucide-react-native/icons/house'
import Search from 'lucide-react-native/icons/search'
import type { ComponentType } from 'react'
import { Routes, type ScreenOf } from '@/core/navigation'
import type { TranslationKey } from '@/i18n'
import { screenOf } from '../screens'
import { ExploreNavigator, HomeNavigator, LibraryNavigator } from '../stacks'
import { OpenSearch } from './OpenSearch'

/**
 * Lucide icons and OpenSearch both have to fit these props, so that either can be drawn in the
 * same place.
 */
type Icon = ComponentType<{ color?: string; size?: number; strokeWidth?: number }>

type Tab = {
  name: ScreenOf<'tabs'>
  component: ComponentType<object>
  /** What product analytics calls it. */
  tabName: string
  /**
   * A key and not the text, so that nothing in this constant depends on the language.
   */
  label: TranslationKey
  Icon: Icon
  /** Takes the icon's place while the tab is open. */
  OpenIcon?: Icon
  /** Mounts on its first visit. */
  lazy?: boolean
}

/** The tabs with a button, in their order. */
export const tabs: readonly Tab[] = [
  { name: Routes.home, component: HomeNavigator, tabName: 'Home', label: 'common.today', Icon: House },
  {
    name: Routes.foods,
    component: screenOf(Routes.foods).component,
    tabName: 'Foods',
    label: 'common.foods',
    Icon: Carrot,
  },
  {
    name: Routes.library,
    component: LibraryNavigator,
    tabName: 'Guides',
    label: 'library.library',
    Icon: BookOpenText,
  },
  {
    name: Routes.recipesTabs,
    component: screenOf(Routes.recipesTabs).component,
    tabName: 'Meals',
    label: 'common.recipes',
    Icon: CookingPot,
    lazy: true,
  },
  {
    name: Routes.exploreTab,
    component: ExploreNavigator,
    tabName: 'Search',
    label: 'explore.search',
    Icon: Search,
    OpenIcon: OpenSearch,
  },
]
