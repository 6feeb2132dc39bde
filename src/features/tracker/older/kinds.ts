import CookingPot from 'lucide-react-native/icons/cooking-pot'
import NotebookText from 'lucide-react-native/icons/notebook-text'
import type { ComponentType } from 'react'
import type { LoggedType } from '@/core/navigation'
import type { TranslationKey } from '@/i18n'
import { Carrot } from '../Carrot'

interface Kind {
  title: TranslationKey
  section: TranslationKey
  Icon: ComponentType<{ size: number; color: string }>
}

interface PickedKind extends Kind {
  search: TranslationKey
  /** Says that the list isn't that of the last search. */
  notSearched: TranslationKey
  /** For what the database doesn't hold. */
  own: TranslationKey
  ownName: TranslationKey
  /** Leads from the preview back to the list. */
  add: TranslationKey
}

const food = {
  title: 'pageTitle.addFood',
  section: 'tracker.foods',
  Icon: Carrot,
  search: 'search.searchPlaceholder',
  notSearched: 'search.notSearched',
  own: 'search.addOtherFood',
  ownName: 'search.customFoodPlaceholder',
  add: 'pageTitle.addFood',
} satisfies PickedKind

/** The words for what can be logged from the older tracker. */
export const kinds = {
  food,
  // Those whose name says it are found without the search.
  allergen: {
    ...food,
    notSearched: 'explore.notSearched',
    own: 'search.addOtherAllergen',
    add: 'pageTitle.addAllergen',
  },
  meal: {
    title: 'pageTitle.addMeal',
    section: 'tracker.recipes',
    Icon: CookingPot,
    search: 'recipesSearch.searchPlaceholder',
    notSearched: 'error.troubleRetrievingRecipes',
    own: 'search.addOtherMeal',
    ownName: 'search.customMealPlaceholder',
    add: 'pageTitle.addMeal',
  },
  note: { title: 'pageTitle.addNote', section: 'tracker.notes', Icon: NotebookText },
} satisfies Record<Exclude<LoggedType, 'note'>, PickedKind> & { note: Kind }
