import { clickedFilters } from '../insights'
import type { RecipeFilterQuery } from './query'

/** Tells the insights service which filters were applied; choices left open don't count. */
export function reportFilters(index: string | undefined, query: RecipeFilterQuery): void {
  const filters = Object.entries(query).flatMap(([key, value]) => (value?.length ? [`${key}:${value}`] : []))
  if (index && filters.length > 0) clickedFilters({ index, filters, eventName: 'Filter Clicked' })
}
