import { createAsyncThunk } from '@reduxjs/toolkit'
import { foodCollection, searchFoodIndex, searchLanguage, searchRecipesAs } from '@/content/state'
import { reportApiValidationError } from '@/core/reports'
import type { FoodHit } from '@/core/rest'
import type { RootState } from '@/core/store'

const PAGE_SIZE = 20

/** Without a term the foods that most meals are made of come first. */
const POPULAR = { filter_by: 'relatedRecipesCount:>0', sort_by: 'relatedRecipesCount:desc' }

/** What a parent chooses here becomes part of a plan, so a crooked food is left out. */
async function askForFoods(state: RootState, term: string, page: number) {
  const { hits, found } = await searchFoodIndex(foodCollection(searchLanguage(state)), {
    q: term || '*',
    page,
    per_page: PAGE_SIZE,
    ...(!term && POPULAR),
  })
  const { foodHitSchema } = await import('@/core/rest/endpoints/schemas')
  const read = hits.map((hit) => foodHitSchema.safeParse(hit))
  const usable = read.flatMap(({ data }) => data ?? [])
  const error = read.find((one) => one.error)?.error
  if (error) void reportApiValidationError({ error, endpoint: 'typesense/foods' })
  if (error && usable.length === 0) throw error
  return { hits: usable, found }
}

const withoutRepeats = (foods: readonly FoodHit[]): FoodHit[] => {
  const seen = new Set<string>()
  return foods.filter(({ document: { id } }) => !seen.has(id) && seen.add(id))
}

type FoodSearch = { term: string; page?: number }

/** A page of the foods that a parent can add to a skill. The first page replaces the list, the others lengthen it. */
export const handleFoodSearch = createAsyncThunk<
  { results: FoodHit[]; currentPage: number; hasMore: boolean },
  FoodSearch,
  { state: RootState }
>('stages/handleFoodSearch', async ({ term, page }, { getState }) => {
  const { foodSearch } = getState().stages
  const first = page ?? foodSearch.currentPage
  const held = first === 0 ? [] : foodSearch.results
  for (let currentPage = first; ; currentPage += 1) {
    const { hits, found } = await askForFoods(getState(), term, currentPage)
    const results = withoutRepeats([...held, ...hits])
    // The index counts from 1 and answers 0 with the same foods, so that a page can bring nothing new.
    const hasMore = Math.max(1, currentPage) * PAGE_SIZE < found
    if (results.length > held.length || !hasMore) return { results, currentPage, hasMore }
  }
})

/** The meals that a parent can add to a day of the plan. */
export const handleMealSearch = searchRecipesAs('stages/handleMealSearch')
