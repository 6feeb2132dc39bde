/*
 * Runs the search lists against a real reducer and cache, with only the index clients and fetch
 * replaced. Tests dispatch a list's operations and read the outcome through its selectList, which
 * tells loading, failed and known apart. Counting calls to the mocked index shows when a list asks
 * anew and when it makes do with what it has. The store is built afresh for each test, so no
 * cached answer passes from one to the next.
 */
import { configureStore } from '@reduxjs/toolkit'
import { rootReducer } from '@/app/store/create'
import { searchApi, trackerApi } from '@/core/rest'
import { setActiveBabyId } from '@/core/session'
import { type AppStore, setSelectedLanguage } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { allergenFree } from '@/model/allergens'
import { freeOfAllBut } from '@/model/allergens/freeOfAllBut'
import {
  exploreFoodsSearch,
  exploreGuidesSearch,
  exploreUniversalSearch,
  foodSearch,
  type RecipeSearchFilters,
  recipesSearch,
} from './'
import { cachedSearchApi } from './cache'
import { selectFoodCard, selectRecipeCard } from './cards'
import {
  type FoodSearchAnswer,
  type FoodSearchParams,
  multiSearchFoodIndex,
  searchFoodIndex,
} from './clients/foodIndex'

jest.mock('./clients/foodIndex')
/**
 * The name must begin with "mock", or Jest refuses its use in the hoisted factory below. The
 * factory reads it only when contentIndex is called, by which time it is set.
 */
const mockIndex = { search: jest.fn(), getObjects: jest.fn() }
jest.mock('./clients/contentIndex', () => ({ contentIndex: () => mockIndex }))

const index = jest.mocked(searchFoodIndex)

/** An index of foods named by letters, all of which bear the term they were found with, that takes page 0 as 1. */
const answer = (letters: string, { q, page = 0, per_page = 10 }: FoodSearchParams): FoodSearchAnswer => {
  // Pages 0 and 1 are both the first. With 10 per page, page 3 takes the letters from 20 up to 30.
  const number = Math.max(1, page)
  const shown = [...letters].slice(per_page * (number - 1), per_page * number)
  const hits = shown.map((letter) => ({
    document: { id: letter, title: `${q} ${letter}`, allergenFree: allergenFree(['egg']) },
  }))
  return { hits, found: letters.length, page: number }
}
/**
 * Six hundred different characters of one code unit each, so that joined ids can be compared with
 * a plain slice of this text.
 */
const LETTERS = Array.from({ length: 600 }, (_, number) => String.fromCharCode(0x4e00 + number)).join('')
const recipe = (id: string) => ({ id, title: id })

let store: AppStore
beforeEach(() => {
  jest.useFakeTimers()
  // Takes away the implementations too, which is why the index and fetch get theirs again below.
  jest.resetAllMocks()
  store = configureStore({
    reducer: rootReducer,
    // The cached search needs its own middleware. The tracker's is absent, as its data is written
    // straight into the cache.
    middleware: (defaults) => defaults({ serializableCheck: false }).concat(cachedSearchApi.middleware),
    // Batches wait for a drawn frame, which a test doesn't have.
    enhancers: (defaults) => defaults({ autoBatch: false }),
  }) as AppStore
  provideStore(store)
  index.mockImplementation(async (_, params) => answer(LETTERS, params))
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response())
})

const foods = () => foodSearch.selectList(store.getState())
const shown = () => {
  // Throws the actual state, so that a failing test says more than that the results are missing.
  const list = foods()
  if (list.state !== 'known') throw new Error(`The list is ${list.state}`)
  return list.data.results
}
const ids = (items: { id: string }[]) => items.map(({ id }) => id).join('')
/**
 * Only the next call fails; after it the index answers as before.
 */
const fail = () => index.mockRejectedValueOnce(new Error('Unreachable hosts - no answer'))

test('pages go on with the search that made the list, whatever was typed since, to the end and without a repeat', async () => {
  index.mockImplementation(async (_, params) => answer(LETTERS.slice(0, 50), params))
  await store.dispatch(foodSearch.handleSearch({ term: 'pear' }))
  // Typing alone must not change what the following pages ask for: the calls are checked to carry
  // "pear" only.
  store.dispatch(foodSearch.setSearchTerm('plum'))
  fail()
  await store.dispatch(foodSearch.loadMore())
  expect(foods()).toMatchObject({ state: 'known', more: 'failed' })
  await store.dispatch(foodSearch.askAgain())
  // More loads than there are pages. The four calls are the search, the page that failed, its
  // repeat and one last page; the other loads ask for nothing.
  for (let page = 0; page < 5; page++) await store.dispatch(foodSearch.loadMore())
  expect(ids(shown())).toBe(LETTERS.slice(0, 50))
  expect(new Set(index.mock.calls.map(([, { q }]) => q))).toEqual(new Set(['pear']))
  expect(index).toHaveBeenCalledTimes(4)
})

test('a list never stands under filters that it does not obey, and what failed is asked again as it was', async () => {
  await store.dispatch(foodSearch.handleSearch({ term: 'bread' }))
  fail()
  await store.dispatch(foodSearch.handleSearch({ term: 'cake' }))
  // Only the term differs, so the list for "bread" stays and the failure is noted beside it. With
  // other filters, as below, the old list may not stay and the whole state is failed.
  expect(foods()).toMatchObject({ state: 'known', newer: 'failed', search: { term: 'bread' } })

  fail()
  const filters = { ex_allergens: ['egg'], food_type: ['Bakery'] }
  await store.dispatch(foodSearch.handleSearch({ term: 'cake', filters }))
  expect(foods()).toEqual({ state: 'failed', error: 'Error: Unreachable hosts - no answer' })
  await store.dispatch(foodSearch.askAgain())
  expect(foods()).toMatchObject({ state: 'known', search: { term: 'cake', filters } })
  // Nothing is left to repeat after the success, so the count stays at four: bread, cake, cake
  // with filters and its repeat.
  await store.dispatch(foodSearch.askAgain())
  expect(index).toHaveBeenCalledTimes(4)

  store.dispatch(setSelectedLanguage('es'))
  // The list belongs to the former language and is no longer shown, though nothing has been asked
  // yet; asking again turns to the Spanish index with the same allergen filter.
  expect(foods()).toEqual({ state: 'loading' })
  await store.dispatch(foodSearch.askAgain())
  expect(index).toHaveBeenLastCalledWith('foods_es', expect.objectContaining({ filter_by: 'allergenFree: egg' }))
})

test('tells a search that failed without a word from one that signing out has ended', async () => {
  // An error without a message must still give a text to show.
  index.mockRejectedValueOnce(new Error(''))
  await store.dispatch(foodSearch.handleSearch({ term: 'pear' }))
  expect(foods()).toEqual({ state: 'failed', error: 'Error: Search failed' })
  // Not awaited, so that the reset strikes while the request is under way.
  const search = store.dispatch(foodSearch.handleSearch({ term: 'plum' }))
  store.dispatch(cachedSearchApi.util.resetApiState())
  await search
  expect(foods()).toEqual({ state: 'failed', error: 'Error: The search was cancelled' })
})

test('an answer that comes late fills no list that was searched anew, emptied or taken over since', async () => {
  // Keeps the resolver of each request by its term, so the test can answer them in whatever order
  // it likes.
  const answers: Record<string, (found: FoodSearchAnswer | Promise<never>) => void> = {}
  index.mockImplementation((_, { q }) => new Promise((resolve) => (answers[q] = resolve)))
  const ask = (term: string) => store.dispatch(foodSearch.handleSearch({ term }))
  const [old, refused, current] = [ask('b'), ask('ba'), ask('ban')]
  answers.b?.(answer('old', { q: 'b' }))
  await old
  // The answer to "b" has arrived, but "ban" was asked since, so the list goes on waiting.
  expect(foods()).toEqual({ state: 'loading' })
  answers.ban?.(answer('new', { q: 'ban' }))
  await current
  // Resolving with a rejected promise makes the call fail. The failure of "ba" comes after the
  // answer to "ban" and must leave no mark on that list.
  answers.ba?.(Promise.reject(new Error('too late')))
  await refused
  expect([ids(shown()), foods()]).toEqual(['new', expect.not.objectContaining({ newer: expect.anything() })])

  const late = ask('c')
  store.dispatch(foodSearch.resetSearch())
  answers.c?.(answer('late', { q: 'c' }))
  await late
  // After a reset there is neither a list nor a question, and the late answer to "c" brings back
  // neither.
  expect(store.getState().search.list).toEqual({ found: null, asked: null })
})

test('the "tried" filter follows the logs of the baby on show; without them nothing is known', async () => {
  // Writes the logs into the tracker's cache as if they had been fetched. A missing id becomes an
  // empty string, because indexing into the letters may give undefined by type.
  const bringLogs = (baby: string, ...triedIds: (string | undefined)[]) => {
    const value = { foods: triedIds.map((foodId = '') => ({ babyId: baby, foodId, logs: { log: { M: {} } } })) }
    store.dispatch(trackerApi.util.upsertQueryEntries([{ endpointName: 'getLogsForBaby', arg: baby, value }]))
  }
  store.dispatch(setActiveBabyId('mia'))
  await store.dispatch(foodSearch.handleSearch({ filters: { tried: 'true' } }))
  // The foods are there, but without logs nobody can say which were tried; an empty list would be
  // a wrong answer.
  expect(foods()).toEqual({ state: 'loading' })
  bringLogs('mia', LETTERS[3], LETTERS[599])
  // The last of the 600 letters is among them, so the filter looks through all foods and not just
  // a first page.
  expect(ids(shown())).toBe(`${LETTERS[3]}${LETTERS[599]}`)
  store.dispatch(setActiveBabyId('leo'))
  expect(foods()).toEqual({ state: 'loading' })
  bringLogs('leo')
  // Logs that hold no food are known, hence an empty list instead of loading.
  expect(shown()).toEqual([])
  // Neither the arrival of logs nor the change of baby asks the index again.
  expect(index).toHaveBeenCalledTimes(3)
})

test('a long list of the Search tab goes on at its own page, filtered or not', async () => {
  jest.mocked(multiSearchFoodIndex).mockImplementation(async (_, params) => answer(LETTERS, params))
  const { handleSearch, loadMore, selectList } = exploreFoodsSearch
  const found = () => {
    const list = selectList(store.getState())
    return list.state === 'known' && ids(list.data.results)
  }
  await store.dispatch(handleSearch({ term: 'a', filters: { ex_allergens: ['egg'] } }))
  await store.dispatch(loadMore())
  // Two pages make 40 foods with a filter and 200 without one, so the pages are 20 and 100 long.
  expect(found()).toBe(LETTERS.slice(0, 40))
  await store.dispatch(handleSearch({ term: 'a' }))
  await store.dispatch(loadMore())
  expect(found()).toBe(LETTERS.slice(0, 200))
})

test('logged foods and meals are asked for together, and keep their titles after any search', async () => {
  const { foodsByIds, recipesByIds } = cachedSearchApi.endpoints
  // Answers only the request whose filter names "fig" as a whole word, so the card must be picked
  // out of the batch that holds it.
  jest.mocked(multiSearchFoodIndex).mockImplementation(async (_, { filter_by }) => ({
    hits: /\bfig\b/.test(filter_by ?? '') ? [{ document: { id: 'fig', title: 'Fig' } }] : [],
    found: 1,
    page: 1,
  }))
  const ids = ['withdrawn', 'fig', ...Array.from({ length: 299 }, (_, number) => `food-${number}`)]
  await store.dispatch(foodsByIds.initiate({ ids, locale: 'en' }))
  await store.dispatch(foodSearch.handleSearch())
  // The 301 ids go out in two requests. The search in between uses the other, single-search
  // function and doesn't count here.
  expect(multiSearchFoodIndex).toHaveBeenCalledTimes(2)
  expect(selectFoodCard('fig')(store.getState())?.title).toBe('Fig')
  // The title is found although the list on show lacks the food: cards are kept apart from lists.
  expect(shown().map(({ id }) => id)).not.toContain('fig')

  // A withdrawn recipe comes back as null and must not keep the others from being stored.
  mockIndex.getObjects.mockResolvedValue([null, recipe('soup')])
  await store.dispatch(recipesByIds.initiate({ ids: ['withdrawn', 'soup'], locale: 'en' }))
  expect(selectRecipeCard('soup')(store.getState())?.title).toBe('soup')
})

test('filters recipes within the term, in the order chosen, and tells which filters were', async () => {
  mockIndex.search.mockResolvedValue({ hits: [recipe('mac'), recipe('Soup')], queryID: 'query-1' })
  await store.dispatch(recipesSearch.handleSearch({ filters: { meal: ['breakfast'] } }))
  // What is left open takes every age and level.
  expect(mockIndex.search.mock.lastCall[1].filters).toMatch(
    /^\( age: .* AND \( skillLevel: .* AND \( mealFilters:'breakfast' \)$/,
  )
  // Forgets the report of the first search, so that the first call read below belongs to the
  // second.
  jest.mocked(fetch).mockClear()
  const filters: RecipeSearchFilters = { age: null, category: ['Purées & mashes', 'Dips'], meal: [], orderKey: 'za' }
  await store.dispatch(recipesSearch.handleSearch({ term: 'mac & cheese', filters }))

  expect(mockIndex.search).toHaveBeenCalledWith('mac & cheese', expect.anything())
  // The index gave "mac" before "Soup", yet Z to A puts "Soup" first: the answer is sorted again
  // without regard to capitals.
  expect(recipesSearch.selectList(store.getState())).toMatchObject({
    state: 'known',
    data: { results: [{ id: 'Soup' }, { id: 'mac' }], queryID: 'query-1', indexName: 'recipes_title_desc' },
  })
  const { events } = JSON.parse(String(jest.mocked(fetch).mock.calls[0]?.[1]?.body))
  // The open age and the empty meal list are missing, and the sort key "za" appears as field and
  // direction.
  expect(events[0].filters).toEqual([
    'category:Purées & mashes,Dips',
    'order:desc',
    'order_by:title',
    'searchTerm:mac & cheese',
  ])
})

test('a meal whose allergens the index leaves out is looked at again before it passes for free of one', async () => {
  const of = (title: string, ...groups: string[]) => [{ id: title, title, allergenFree: freeOfAllBut(...groups) }]
  // The mock returns all seven whatever the filter, so what is left out below is left out after
  // the answer. They differ in whether allergens are listed, listed with a gap or missing, and in
  // whether their foods can fill in.
  const hits = [
    { ...recipe('listed'), allergens: ['Dairy'] },
    { ...recipe('porridge'), allergens: ['FPIES'] },
    { ...recipe('harmless'), foodsWithDetails: of('Rice') },
    { ...recipe('omelette'), foodsWithDetails: of('Egg', 'egg') },
    { ...recipe('forgotten'), allergens: [], foodsWithDetails: [...of('Egg', 'egg'), { id: 'new', title: 'New' }] },
    { ...recipe('withdrawn'), allergens: [null], foodsWithDetails: [...of('Rice'), null] },
    recipe('unknown'),
  ]
  mockIndex.search.mockResolvedValue({ hits })
  // For egg, "harmless" passes through its foods, while "forgotten" falls because an empty list is
  // checked against them. For coconut the foods can't help: an empty list is enough, but a null in
  // it or no list at all is not.
  for (const [ex_allergens, ids] of [
    [['Egg'], ['listed', 'porridge', 'harmless']],
    // Of these no food tells.
    [['Coconut'], ['listed', 'porridge', 'forgotten']],
    [['FPIES Trigger'], ['listed', 'forgotten']],
    [[], hits.map(({ id }) => id)],
  ] as const) {
    await store.dispatch(recipesSearch.handleSearch({ term: '', filters: { ex_allergens: [...ex_allergens] } }))
    const results = ids.map((id) => ({ id }))
    // Arrays must agree in length here, so a meal too many fails the test as well.
    expect(recipesSearch.selectList(store.getState())).toMatchObject({ state: 'known', data: { results } })
  }
})

test('a food without a page is an answer, one whose page could not be read is none', async () => {
  const page = jest.spyOn(searchApi.endpoints.getFood, 'initiate')
  const { initiate } = cachedSearchApi.endpoints.allergenFreeOfPages
  const ask = (error: object) => {
    // Stands in for the thunk that initiate returns, and resolves with an error instead of
    // throwing.
    page.mockReturnValue((async () => ({ error })) as never)
    // The ids are the same each time; without forceRefetch a kept answer could hide the next
    // error.
    return store.dispatch(initiate({ ids: ['egg'] }, { forceRefetch: true }))
  }
  // A 404 that carries a text body counts as a failed read, whereas the bare 404 further down
  // means that the food has no page.
  for (const error of [
    { message: 'Failed to fetch module' },
    { status: 503 },
    { status: 404, data: '404 page not found' },
  ]) {
    expect(await ask(error)).toMatchObject({ isError: true })
  }
  for (const error of [{ message: 'The food has no page' }, { status: 404 }]) {
    expect(await ask(error)).toMatchObject({ isSuccess: true })
  }
})

test('sorts what one search found into its kinds, for lists that take them over', async () => {
  // Fields given last win, so each article sets its own objectID and whether the app shows it.
  const article = (id: string, fields: object) => ({ id, contentType: 'pageArticle', ...fields })
  mockIndex.search.mockResolvedValueOnce({
    hits: [
      article('hidden', { objectID: '1', showInApp: false }),
      article('shown', { objectID: '2', showInApp: true }),
      { id: 'guide', contentType: 'appGuidesTypeTopics' },
      { ...recipe('soup'), contentType: 'pageRecipe' },
    ],
  })
  await store.dispatch(exploreUniversalSearch.handleSearch({ term: 'egg' }))
  const list = exploreUniversalSearch.selectList(store.getState())
  if (list.state !== 'known') throw new Error()
  const { guides, meals, articles } = list.data.results
  // The guide and the recipe came without an objectID and get their id as one; the article not
  // meant for the app is gone.
  expect([guides, meals, articles]).toMatchObject([
    [{ objectID: 'guide' }],
    [{ objectID: 'soup' }],
    [{ objectID: '2' }],
  ])

  // Every later call fails too, so the known list at the end can only come from what setFound
  // handed over, together with the search for "egg" that found it.
  mockIndex.search.mockRejectedValue(new Error('Unreachable hosts'))
  await store.dispatch(exploreGuidesSearch.handleSearch())
  expect(exploreGuidesSearch.selectList(store.getState()).state).toBe('failed')
  store.dispatch(exploreGuidesSearch.setFound({ search: list.search, answer: { results: guides } }))
  expect(exploreGuidesSearch.selectList(store.getState())).toMatchObject({ state: 'known', search: { term: 'egg' } })
})
