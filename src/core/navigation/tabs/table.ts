import BookOpenText from 'lucide-react-native/icons/book-open-text'
import Carrot from 'lucide-react-native/icons/carrot'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import House from 'lucide-react-native/icons/house'
import Search from 'lucide-react-native/icons/search'
import type { ComponentType } from 'react'
import { screens as foods } from '@/features/foods/screens'
import type { TranslationKey } from '@/i18n'
import { PlainScreen } from '../PlainScreen'
import { type RouteId, Routes } from '../routes'
import { OpenSearch } from './OpenSearch'

type Icon = ComponentType<{ color?: string; size?: number }>

type Tab = {
  name: RouteId
  /** What product analytics calls it. */
  tabName: string
  label: TranslationKey
  Icon: Icon
  /** Takes the icon's place while the tab is open. */
  OpenIcon?: Icon
  /** What the tab holds for a baby on the current experience, and on the older one. */
  current: ComponentType<object>
  older: ComponentType<object>
  /** Mounts on its first visit. */
  lazy?: boolean
}

const toCome = { current: PlainScreen, older: PlainScreen }

/** The tabs with a button, in their order. */
export const tabs: readonly Tab[] = [
  { ...toCome, name: Routes.home, tabName: 'Home', label: 'common.today', Icon: House },
  { ...toCome, name: Routes.foods, tabName: 'Foods', label: 'common.foods', Icon: Carrot, current: foods.foodsV3 },
  { ...toCome, name: Routes.library, tabName: 'Guides', label: 'library.library', Icon: BookOpenText },
  { ...toCome, name: Routes.recipesTabs, tabName: 'Meals', label: 'common.recipes', Icon: CookingPot, lazy: true },
  {
    ...toCome,
    name: Routes.exploreTab,
    tabName: 'Search',
    label: 'explore.search',
    Icon: Search,
    OpenIcon: OpenSearch,
  },
]
