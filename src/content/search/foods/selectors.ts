import { createSelector, weakMapMemoize } from '@reduxjs/toolkit'
import { searchApi } from '@/core/rest'
import type { RootState } from '@/core/store'
import { selectFoodCard, selectFoodCards } from '../cards'

type SearchState = Pick<RootState, 'search'>

/** What the search found and the foods that were fetched by their ids. */
export const selectSearchResults = ({ search }: SearchState) => search.results

/** What the search found alone: the list for a parent who searches. */
export const selectFoundFoods = createSelector(
  [selectSearchResults, ({ search }: SearchState) => search.foundCount],
  (results, foundCount) => results.slice(0, foundCount),
)

export const selectHasExhaustedPagesForQuery = ({ search }: SearchState) => search.foundCount >= search.totalResults

/** Every food seen so far by its id, whatever was searched for since. */
export const selectAllFoodsByIdSelector = selectFoodCards

export const selectAlgoliaFoodById = (id?: string | null) => (state: Parameters<typeof selectFoodCards>[0]) =>
  id ? selectFoodCard(id)(state) : null

/** The section of a food's page that was read last. */
export const selectSelectedFoodDetailsTabById =
  (id?: string | null) =>
  ({ search }: SearchState) =>
    (id && search.selectedTabByFoodId[id]) || 'introduction'

const foodPage = weakMapMemoize((id: string) => searchApi.endpoints.getFood.select({ id }))
const noPage = {}

/** The food's page as far as it has been fetched. */
export const selectContentfulContentByFoodId = (id?: string | null) => (state: Pick<RootState, 'api'>) =>
  id ? (foodPage(id)(state).data ?? noPage) : null
