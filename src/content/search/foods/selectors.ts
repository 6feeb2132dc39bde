import { weakMapMemoize } from '@reduxjs/toolkit'
import { searchApi } from '@/core/rest'
import type { RootState } from '@/core/store'
import { selectFoodCard, selectFoodCards } from '../cards'

/** Every food seen so far by its id, whatever was searched for since. */
export const selectAllFoodsByIdSelector = selectFoodCards

export const selectAlgoliaFoodById = (id?: string | null) => (state: Parameters<typeof selectFoodCards>[0]) =>
  id ? selectFoodCard(id)(state) : null

/** The section of a food's page that was read last. */
export const selectSelectedFoodDetailsTabById =
  (id?: string | null) =>
  ({ search }: Pick<RootState, 'search'>) =>
    (id && search.selectedTabByFoodId[id]) || 'introduction'

const foodPage = weakMapMemoize((id: string) => searchApi.endpoints.getFood.select({ id }))
const noPage = {}

/** The food's page as far as it has been fetched. */
export const selectContentfulContentByFoodId = (id?: string | null) => (state: Pick<RootState, 'api'>) =>
  id ? (foodPage(id)(state).data ?? noPage) : null
