/*
 * Describes two food searches to the filter form: where their filters are read, how new ones are
 * applied and how the form is left. Both report the same event.
 */
import type { FilteredSearch } from '@/common/filters'
import { exploreFoodsSearch, type FoodSearchFilters, foodSearch } from '@/content'
import { goBack, navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { filterFoods } from '../actions'

export type FilteredFoods = FilteredSearch<FoodSearchFilters>

const report = (filters: FoodSearchFilters) => trackPostHog(POSTHOG_EVENTS.foodFilterApplied, { filters })

export const foodsTabSearch: FilteredFoods = {
  selectSearch: foodSearch.selectSearch,
  filter: filterFoods,
  report,
  leave: () => navigate(Routes.foods),
}

const { handleSearch, selectSearch } = exploreFoodsSearch

export const exploreTabSearch: FilteredFoods = {
  selectSearch,
  // Takes the term from the explore search's own state, so new filters leave it as it was.
  filter: (filters) => (dispatch, getState) => dispatch(handleSearch({ term: selectSearch(getState()).term, filters })),
  report,
  leave: goBack,
}
