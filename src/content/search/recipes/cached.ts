/*
 * Starts recipe searches on the store itself, so that code outside components can await them; a
 * cached answer to the same search is reused unless `forceRefetch` is set.
 */
import { store } from '@/core/store/access'
import type { Language } from '@/i18n'
import { cachedSearchApi } from '../cache'

const { searchMeals, filterMeals, filterMealsWithSearchTerm } = cachedSearchApi.endpoints
/**
 * No caller here unsubscribes, so a subscription would hold each entry in the cache for good.
 */
const once = { subscribe: false }

type InLanguage = { locale: Language }

/** Recipe searches through the cache; each answers {data} or {error}. */
export const apiRecipesSearch = (search: { term: string } & InLanguage, { forceRefetch = false } = {}) =>
  store.dispatch(searchMeals.initiate(search, { ...once, forceRefetch }))

export const apiRecipesFilter = (search: { query: string } & InLanguage) =>
  store.dispatch(filterMeals.initiate(search, once))

export const apiRecipesFilterWithSearchTerm = (search: { query: string } & InLanguage) =>
  store.dispatch(filterMealsWithSearchTerm.initiate(search, once))
