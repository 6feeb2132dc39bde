/*
 * Describes how each recipe search is filtered, reported and left, so that one form component can
 * serve them all. The recipes and explore searches go through filteringTerm, which keeps the term
 * beside the new filters. The older recipes tab shares its search with the recipes tab but sends
 * filters alone.
 */
import type { FilteredSearch } from '@/common/filters'
import { exploreMealsSearch, type RecipeSearchFilters, recipesSearch, type SearchedList } from '@/content'
import { goBack } from '@/core/navigation'
import { POSTHOG_EVENTS, trackMixpanel, trackPostHog } from '@/core/reports'
import { store } from '@/core/store'
import { setActiveTab } from '../state'

export type RecipeFilterForm = FilteredSearch<RecipeSearchFilters> & {
  offersSkillLevel: boolean
  /** Ages that aren't on offer. */
  withoutAge?: string
  /** Some categories only make up the rows of ideas. */
  offersIdeas: boolean
}

/**
 * The sort order is taken out first, so PostHog gets only the real filters.
 */
const report = ({ orderKey: _, ...filters }: RecipeSearchFilters) => {
  trackMixpanel('Filters Applied - Recipes')
  trackPostHog(POSTHOG_EVENTS.mealFilterApplied, { filters })
}

type List = Pick<SearchedList<unknown, RecipeSearchFilters>, 'handleSearch' | 'selectSearch'>

/** Filters what is searched for. */
const filteringTerm = ({ handleSearch, selectSearch }: List): Pick<RecipeFilterForm, 'selectSearch' | 'filter'> => ({
  selectSearch,
  // The term is read when the thunk runs, not when the form is built, so the latest one is
  // searched.
  filter: (filters) => (dispatch, getState) => dispatch(handleSearch({ term: selectSearch(getState()).term, filters })),
})

/** One form for each search, and how they differ. */
export const forms = {
  recipesTab: {
    ...filteringTerm(recipesSearch),
    report,
    leave() {
      // The tab is switched before going back, so the page underneath already stands on 'all'.
      store.dispatch(setActiveTab('all'))
      goBack()
    },
    offersSkillLevel: false,
    withoutAge: '9 months',
    offersIdeas: false,
  },
  exploreTab: {
    ...filteringTerm(exploreMealsSearch),
    report,
    leave: goBack,
    offersSkillLevel: true,
    offersIdeas: true,
  },
  /** Its filters take the place of the term. */
  olderRecipesTab: {
    selectSearch: recipesSearch.selectSearch,
    filter: (filters) => (dispatch) => dispatch(recipesSearch.handleSearch({ filters })),
    report: () => trackMixpanel('Filters Applied - Recipes'),
    leave: goBack,
    offersSkillLevel: true,
    offersIdeas: false,
  },
} satisfies Record<string, RecipeFilterForm>
