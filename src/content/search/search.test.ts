import { configureStore } from '@reduxjs/toolkit'
import { rootReducer } from '@/app/store/create'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { foodSearch, recipesSearch } from './'
import { cachedSearchApi } from './cache'
import { selectFoodCard } from './cards'
import { type FoodSearchAnswer, type FoodSearchParams, getFoodDocument, searchFoodIndex } from './clients/foodIndex'
import { handleExploreGuidesSearch, handleExploreUniversalSearch } from './explore/contentActions'
import { setExploreGuidesResults } from './explore/contentSlices'

jest.mock('./clients/foodIndex')
const mockIndex = { search: jest.fn(), getObjects: jest.fn() }
jest.mock('./clients/contentIndex', () => ({ contentIndex: () => mockIndex }))

/** An index of foods named by letters, two a page, that takes page 0 as 1. */
const pageOf = (letters: string, { page = 0 }: Partial<FoodSearchParams>): FoodSearchAnswer => {
  const number = Math.max(1, page)
  const shown = [...letters].slice(2 * number - 2, 2 * number)
  return { hits: shown.map((title) => ({ document: { id: title, title } })), found: letters.length, page: number }
}
const recipe = (id: string) => ({ id, title: id })

let store: AppStore
beforeEach(() => {
  jest.useFakeTimers()
  jest.resetAllMocks()
  store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ serializableCheck: false }).concat(cachedSearchApi.middleware),
    // Batches wait for a drawn frame, which a test doesn't have.
    enhancers: (defaults) => defaults({ autoBatch: false }),
  }) as AppStore
  provideStore(store)
  jest.mocked(searchFoodIndex).mockImplementation(async (_, params) => pageOf('abcde', params))
  jest.mocked(getFoodDocument).mockImplementation(async (_, id) => {
    if (id === 'withdrawn') throw new Error('There is no such food')
    return { id, title: id }
  })
})

const foods = () => store.getState().search
const recipes = () => store.getState().recipesSearch
const ids = (items: { id: string }[]) => items.map(({ id }) => id).join(' ')

test('pages to the end without a repeat, whatever was fetched by id meanwhile, and a refresh starts anew', async () => {
  await store.dispatch(foodSearch.handleSearch({ isRefresh: true }))
  await store.dispatch(foodSearch.getAlgoliaFoodsByIds({ objectIDs: ['d', 'withdrawn', 'x', 'y', 'a'] }))
  expect([ids(foods().results), ids(foodSearch.selectFoundFoods(store.getState()))]).toEqual(['a b d x y', 'a b'])

  while (!foodSearch.selectHasExhaustedPagesForQuery(store.getState())) {
    await store.dispatch(foodSearch.handleSearch({ page: foods().currentPage + 1 }))
  }
  expect([ids(foodSearch.selectFoundFoods(store.getState())), foods().currentPage]).toEqual(['a b c d e', 3])

  await store.dispatch(foodSearch.handleSearch({ isRefresh: true }))
  expect(ids(foods().results)).toBe('a b')
  // A logged food keeps its title after any later search, and isn't fetched again.
  expect(selectFoodCard('x')(store.getState())?.title).toBe('x')
  await store.dispatch(foodSearch.getAlgoliaFoodsByIds({ objectIDs: ['x'] }))
  expect([ids(foods().results), jest.mocked(getFoodDocument).mock.calls.length]).toEqual(['a b x', 4])
})

test('an answer that a newer search has overtaken changes nothing', async () => {
  const answers: Record<string, (answer: FoodSearchAnswer | Promise<never>) => void> = {}
  jest.mocked(searchFoodIndex).mockImplementation((_, { q }) => new Promise((resolve) => (answers[q] = resolve)))
  const searches = ['b', 'ba', 'ban'].map((term) => store.dispatch(foodSearch.handleSearch({ term, isRefresh: true })))

  answers.b?.(pageOf('old', {}))
  await searches[0]
  expect([ids(foods().results), foods().isRefreshing]).toEqual(['', true])
  answers.ban?.(pageOf('new', {}))
  await searches[2]
  answers.ba?.(Promise.reject(new Error('too late')))
  await searches[1]
  expect(foods()).toMatchObject({ isRefreshing: false, errors: null, totalResults: 3 })
  expect(ids(foods().results)).toBe('n e')
})

test('keeps answers for the next time; a failure leaves the list and is not kept', async () => {
  const search = (isRefresh = false) => store.dispatch(foodSearch.handleSearch({ term: 'a', isRefresh }))
  jest.mocked(searchFoodIndex).mockRejectedValueOnce(new Error('Unreachable hosts - no answer'))
  await search()
  expect(foods()).toMatchObject({ errors: 'Error: Unreachable hosts - no answer', isSuccess: false })
  await search()
  await search()
  expect([ids(foods().results), foods().errors, jest.mocked(searchFoodIndex).mock.calls.length]).toEqual([
    'a b',
    null,
    2,
  ])

  jest.mocked(searchFoodIndex).mockRejectedValueOnce(new Error('Unreachable hosts - no answer'))
  await search(true)
  expect([ids(foods().results), foods().errors]).toEqual(['a b', 'Error: Unreachable hosts - no answer'])
  await search()
  expect(foods().errors).toBeNull()

  jest.mocked(searchFoodIndex).mockImplementation(async (_, params) => pageOf('new', params))
  await search(true)
  await search()
  expect([ids(foods().results), jest.mocked(searchFoodIndex).mock.calls.length]).toEqual(['n e', 4])
})

test('filters recipes within the term, tells which filters were chosen, and skips withdrawn recipes', async () => {
  const post = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response())
  mockIndex.search.mockResolvedValue({ hits: [recipe('mac')], queryID: 'query-1' })
  store.dispatch(recipesSearch.setSearchTerm('mac & cheese'))
  const query = { age: null, category: ['Purées & mashes', 'Dips'], meal: [], order: 'desc', order_by: 'title' }
  await store.dispatch(recipesSearch.handleRecipesFilterWithSearchTerm({ query }))

  expect(mockIndex.search).toHaveBeenCalledWith('mac & cheese', expect.anything())
  expect(recipes()).toMatchObject({ lastQueryID: 'query-1', lastIndexName: 'recipes_title_desc', isFetching: false })
  const { events } = JSON.parse(String(post.mock.calls[0]?.[1]?.body))
  expect(events[0].filters).toEqual([
    'category:Purées & mashes,Dips',
    'order:desc',
    'order_by:title',
    'searchTerm:mac & cheese',
  ])

  mockIndex.getObjects.mockResolvedValue([null, recipe('soup')])
  await store.dispatch(recipesSearch.getAlgoliaRecipesByIds({ recipeIds: ['withdrawn', 'soup', 'mac'] }))
  expect(ids(recipes().results)).toBe('mac soup')
  expect(mockIndex.getObjects).toHaveBeenCalledWith(['withdrawn', 'soup'])
})

test('sorts what one search found into its kinds, each with its own id in the index', async () => {
  const article = (id: string, fields: object) => ({ id, contentType: 'pageArticle', ...fields })
  mockIndex.search.mockResolvedValue({
    hits: [
      article('hidden', { objectID: '1', showInApp: false }),
      article('shown', { objectID: '2', showInApp: true }),
      { id: 'guide', contentType: 'appGuidesTypeTopics' },
      { ...recipe('soup'), contentType: 'pageRecipe' },
    ],
  })
  await store.dispatch(handleExploreUniversalSearch({ term: 'egg' }))
  const { results, lastQueryID } = store.getState().exploreUniversalSearch
  const { guides, meals, articles } = results
  expect([guides, meals, articles]).toMatchObject([
    [{ objectID: 'guide' }],
    [{ objectID: 'soup' }],
    [{ objectID: '2' }],
  ])
  expect(lastQueryID).toBeNull()
})

test('a list put into a search with an error shows', async () => {
  mockIndex.search.mockRejectedValue(new Error('Unreachable hosts'))
  await store.dispatch(handleExploreGuidesSearch({ term: '' }))
  expect(store.getState().exploreGuidesSearch.errors).toBe('Error: Unreachable hosts')
  store.dispatch(setExploreGuidesResults([]))
  expect(store.getState().exploreGuidesSearch.errors).toBeNull()
})
