/*
 * Runs the searches for foods, recipes and other content as RTK Query endpoints and keeps their
 * answers. Each endpoint wraps its request in `answering` or `reporting`, so that a failure
 * becomes a SearchFailure in the result and not an exception. fromCache does the reverse, for
 * callers who want a promise that gives the answer or throws. The lookups by ids also dispatch the
 * cards they found, under their language. Answers from an earlier run come back through the
 * rehydration of redux-persist.
 */
import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query/react'
import { REHYDRATE } from 'redux-persist'
import { captureException } from '@/core/reports'
import { askAllergenFree } from '@/core/rest'
import type { Language } from '@/i18n'
import type { AllergenFree } from '@/model/allergens'
import { type FoodCard, type RecipeCard, transformSearchResults } from '@/model/records'
import { keepFoodCards, keepRecipeCards } from './cards'
import { type FoodCollection, type FoodSearchAnswer, multiSearchFoodIndex, searchFoodIndex } from './clients/foodIndex'
import { messageOf } from './createRequest'
import { algoliaUniversalSearch, type UniversalSearchResult } from './explore/contentSearches'
import { type FoodType, fetchFoodTypes } from './foods/options'
import { isOfType, isOfTypes } from './foods/query'
import { foodCollection } from './language'
import { fetchRecipeCategories, type RecipeCategory } from './recipes/options'
import {
  apiFetchHighlightedMealsAlgolia,
  apiRecipesFilterAlgolia,
  apiRecipesFilterAlgoliaWithSearchTerm,
  apiRecipesGetByIdsAlgolia,
  apiRecipesSearchAlgolia,
  type FoundRecipes,
} from './recipes/requests'

/**
 * In seconds, the unit that keepUnusedDataFor takes.
 */
const DAY = 86_400

/**
 * A plain object with the message only, because it goes into the Redux state, where an Error
 * instance doesn't belong.
 */
export type SearchFailure = { status: 'FETCH_ERROR'; error: string }

/** A failure is an answer too, in the words of the service. */
const answering =
  <Argument, Answer>(ask: (argument: Argument) => Promise<Answer>) =>
  async (argument: Argument): Promise<{ data: Answer } | { error: SearchFailure }> => {
    // The `await` has to stay inside the `try`: a promise handed on in `data` would fail after the
    // catch had been left.
    try {
      return { data: await ask(argument) }
    } catch (error) {
      return { error: { status: 'FETCH_ERROR', error: messageOf(error) } }
    }
  }

/** For what no action asks for, which would report a failure. */
const reporting = <Argument, Answer>(ask: (argument: Argument) => Promise<Answer>) =>
  answering((argument: Argument) =>
    ask(argument).catch((error) => {
      // Reports and then throws again, so that `answering` still makes a failed result of it. An
      // answer from the cache doesn't come through here.
      captureException(error)
      throw error
    }),
  )

/**
 * All fields but isRefresh make up the cache key, so a refresh replaces the answer of the same
 * search and doesn't open an entry of its own. An empty term asks for '*'.
 */
type FoodsArgument = {
  term: string
  foodCollectionName: FoodCollection
  /** Asks again although the answer is known. */
  isRefresh: boolean
  page: number
  hitsPerPage: number
  sortBy: string
  filterBy: string
}

type InLanguage = { locale: Language }

/**
 * The order of the ids is part of the cache key: ['1', '2'] and ['2', '1'] are asked for and kept
 * separately.
 */
type OfIds = { ids: readonly string[] } & InLanguage

/** The index answers no more foods than this to one question. */
const MOST_AT_ONCE = 250

/**
 * Made to be spread into a query. No type, an empty string or an empty list adds no filter at all,
 * rather than one that is empty.
 */
const ofTypes = (types?: string | string[]) =>
  types?.length ? { filter_by: typeof types === 'string' ? isOfType(types) : isOfTypes(types) } : {}

/**
 * Optional, as a device may have nothing stored yet.
 */
type StoredState = { cachedSearchApi?: object }

/** Answers of the hosted searches. The device keeps them for a day, so that a search repeated costs no request. */
export const cachedSearchApi = createApi({
  reducerPath: 'cachedSearchApi',
  baseQuery: fakeBaseQuery<SearchFailure>(),
  keepUnusedDataFor: DAY,
  // Sees every action, hence the check of the type. The key matters too, because each persisted
  // reducer sends its own REHYDRATE. The stored parts are spread last, so they win over the empty
  // defaults.
  extractRehydrationInfo: ({ type, key, payload }) => {
    const stored =
      type === REHYDRATE && key === 'root' ? (payload as StoredState | undefined)?.cachedSearchApi : undefined
    // Only finished answers are stored, but the library reads the other parts too.
    return stored && ({ mutations: {}, provided: { tags: {}, keys: {} }, ...stored } as never)
  },
  endpoints: (build) => ({
    searchFoods: build.query<FoodSearchAnswer, FoodsArgument>({
      queryFn: answering(({ term, foodCollectionName, isRefresh, page, hitsPerPage, sortBy, filterBy }) =>
        searchFoodIndex(foodCollectionName, {
          q: term || '*',
          page: isRefresh ? 0 : page,
          per_page: hitsPerPage,
          sort_by: sortBy,
          filter_by: filterBy,
        }),
      ),
      serializeQueryArgs: ({ queryArgs: { isRefresh: _, ...search } }) => search,
      forceRefetch: ({ currentArg }) => currentArg?.isRefresh === true,
      merge: (known, answer, { arg }) => (arg.isRefresh ? answer : known),
    }),
    searchTabSearchFoods: build.query<
      FoodSearchAnswer,
      { term: string; foodTypes?: string | string[]; foodCollectionName: FoodCollection; page?: number }
    >({
      queryFn: answering(({ term, foodTypes, foodCollectionName, page = 0 }) =>
        searchFoodIndex(foodCollectionName, { q: term || '*', page, per_page: 100, ...ofTypes(foodTypes) }),
      ),
    }),
    searchMeals: build.query<FoundRecipes, { term: string } & InLanguage>({
      queryFn: answering(apiRecipesSearchAlgolia),
    }),
    filterMeals: build.query<FoundRecipes, { query: string } & InLanguage>({
      queryFn: answering(apiRecipesFilterAlgolia),
    }),
    filterMealsWithSearchTerm: build.query<FoundRecipes, { query: string } & InLanguage>({
      queryFn: answering(apiRecipesFilterAlgoliaWithSearchTerm),
    }),
    universalSearch: build.query<UniversalSearchResult, { term: string } & InLanguage>({
      queryFn: answering(algoliaUniversalSearch),
    }),
    foodsByIds: build.query<FoodCard[], OfIds>({
      // `answering` is called inside the queryFn, since the work needs `dispatch` as well. The
      // wrapped function takes its values from the closure, so its own argument is undefined.
      queryFn: async ({ ids, locale }, { dispatch }) =>
        answering(async () => {
          const parts = []
          // 600 ids make three requests, of 250, 250 and 100. No ids make none, and the answer is
          // an empty list.
          for (let start = 0; start < ids.length; start += MOST_AT_ONCE) {
            const filter_by = `id: [${ids.slice(start, start + MOST_AT_ONCE).join(',')}]`
            parts.push(multiSearchFoodIndex(foodCollection(locale), { q: '*', per_page: MOST_AT_ONCE, filter_by }))
          }
          // The requests run side by side, and one that fails makes the whole lookup fail. Cards
          // come in the order of the hits, part by part, so callers can't count on the order of
          // `ids`.
          const documents = (await Promise.all(parts)).flatMap(({ hits }) => hits.map(({ document }) => document))
          const cards = transformSearchResults(documents)
          // Happens only when the index was really asked; an answer from the cache dispatches
          // nothing.
          dispatch(keepFoodCards({ language: locale, cards }))
          return cards
        })(undefined),
    }),
    /** What foods are free of by their pages, for those of which the index doesn't tell it. */
    allergenFreeOfPages: build.query<Record<string, AllergenFree | undefined>, { ids: readonly string[] }>({
      queryFn: ({ ids }) =>
        answering(async () => {
          // One request for each id, all at once. If one fails, the whole answer fails, and the
          // others are not kept.
          const answers = ids.map(async (id) => [id, await askAllergenFree(id)] as const)
          return Object.fromEntries(await Promise.all(answers))
        })(undefined),
    }),
    recipesByIds: build.query<RecipeCard[], OfIds>({
      queryFn: async ({ ids, locale }, { dispatch }) =>
        answering(async () => {
          // The ids go out in one call, without the division into parts that foodsByIds makes.
          const cards = await apiRecipesGetByIdsAlgolia({ recipeIds: ids, locale })
          dispatch(keepRecipeCards({ language: locale, cards }))
          return cards
        })(undefined),
    }),
    /** Other foods of a type, for the end of a food's page. */
    moreFoods: build.query<FoodCard[], { foodType: string } & InLanguage>({
      queryFn: reporting(async ({ foodType, locale }) => {
        const type = isOfTypes([foodType])
        const { hits } = await searchFoodIndex(foodCollection(locale), { q: '*', page: 0, filter_by: type })
        return transformSearchResults(hits.map(({ document }) => document))
      }),
    }),
    highlightedMeals: build.query<RecipeCard[], Record<`mealId${1 | 2 | 3 | 4}`, string> & InLanguage>({
      queryFn: answering(apiFetchHighlightedMealsAlgolia),
    }),
    foodTypes: build.query<FoodType[], InLanguage>({ queryFn: reporting(fetchFoodTypes) }),
    recipeCategories: build.query<RecipeCategory[], InLanguage>({ queryFn: reporting(fetchRecipeCategories) }),
  }),
})

/**
 * Just the part of a request that fromCache reads, so what dispatching an endpoint's `initiate`
 * returns will fit.
 */
export type CacheRequest<Answer> = PromiseLike<{ data?: Answer; error?: unknown }>

/**
 * The answer that a request found, in the cache or beyond it. A failure throws, unless an older answer will do, and so does
 * a search that signing out has ended.
 */
export async function fromCache<Answer>(request: CacheRequest<Answer>, { isRefresh = false } = {}): Promise<Answer> {
  // A failed request of the library resolves with an `error` and doesn't reject, so the failure
  // has to be looked for in the result.
  const { data, error } = await request
  // Compared with undefined, so an empty list counts as an answer. When a repeated request fails,
  // `data` may still hold the older answer: a plain call returns it, but a refresh throws, because
  // the caller asked for something new.
  if (data !== undefined && !(isRefresh && error)) return data
  // A SearchFailure has a status, and its message is passed on, or 'Search failed' if that is
  // empty. Without a status, the request ended with neither an answer nor a failure of the
  // service, which counts as cancelled.
  const failure = error as Partial<SearchFailure> | undefined
  throw new Error(failure?.status ? failure.error || 'Search failed' : 'The search was cancelled')
}
