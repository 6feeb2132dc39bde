import { exploreFoodsSearch, type FoodSearchFilters, foodSearch, type SearchedList } from '@/content'
import { goBack, navigate, Routes } from '@/core/navigation'
import { filterFoods, type Thunk } from '../actions'

/** A search whose filters a form changes. */
export type FilteredSearch = Pick<SearchedList<unknown, FoodSearchFilters>, 'selectSearch'> & {
  filter: (filters: FoodSearchFilters) => Thunk<Promise<void>>
  leave: () => void
}

export const foodsTabSearch: FilteredSearch = {
  selectSearch: foodSearch.selectSearch,
  filter: filterFoods,
  leave: () => navigate(Routes.foods),
}

const { handleSearch, selectSearch } = exploreFoodsSearch

export const exploreTabSearch: FilteredSearch = {
  selectSearch,
  filter: (filters) => (dispatch, getState) => dispatch(handleSearch({ term: selectSearch(getState()).term, filters })),
  leave: goBack,
}
