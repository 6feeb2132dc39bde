/*
 * Runs a food search and a recipe search side by side for one term and hands both results to the
 * caller, after storing the recipe cards under their language.
 */
import { store } from '@/core/store/access'
import type { Language } from '@/i18n'
import type { FoodCard, RecipeCard } from '@/model/records'
import { cachedSearchApi, fromCache } from './cache'
import { keepRecipeCards } from './cards'
import { toCards } from './foods/found'
import { buildFoodSearchParams } from './foods/query'
import { foodCollection } from './language'
import { apiRecipesSearch } from './recipes/cached'

/** What a term finds first, for a page that keeps its own list. */
export async function findFoodsAndMeals(
  term: string,
  language: Language,
): Promise<{ foods: FoodCard[]; meals: RecipeCard[] }> {
  // Nothing is chosen here, so an empty query supplies the page size, sort and filter.
  const { per_page: hitsPerPage, sort_by: sortBy, filter_by: filterBy } = buildFoodSearchParams({})
  const foodCollectionName = foodCollection(language)
  const search = { term, foodCollectionName, isRefresh: false, page: 0, hitsPerPage, sortBy, filterBy }
  // If either promise rejects, so does the whole call: the caller gets both lists or neither.
  const [{ hits }, { results: meals }] = await Promise.all([
    fromCache(store.dispatch(cachedSearchApi.endpoints.searchFoods.initiate(search, { subscribe: false }))),
    fromCache(apiRecipesSearch({ term, locale: language })),
  ])
  store.dispatch(keepRecipeCards({ language, cards: meals }))
  const documents = hits.map(({ document }) => document)
  return { foods: toCards(documents, language, store.dispatch), meals }
}
