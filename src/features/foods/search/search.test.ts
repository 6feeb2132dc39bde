import { configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from '@/app/store/create'
import { searchFoodIndex } from '@/content/search/clients/foodIndex'
import { cachedSearchApi, foodSearch } from '@/content/state'
import { trackerApi } from '@/core/rest'
import { setActiveBabyId } from '@/core/session'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { TrackedFood } from '@/model/logs'
import { loadMore, searchAllFoods, searchAnew } from './actions'
import { type ListedFood, withCustomFoods } from './results/customFoods'
import { suggestionsFor } from './suggestions'
import { useSearchField } from './useSearchField'

jest.mock('@/content/search/clients/foodIndex')

const logged = (foodId: string, ...notes: string[]): TrackedFood => ({
  babyId: '',
  foodId,
  logs: Object.fromEntries(['first', ...notes].map((S, index) => [`log-${index}`, { M: { notes: { S } } }])),
})

/** Six hundred foods named by their numbers. */
const index = jest.mocked(searchFoodIndex)
const answerPages = () =>
  index.mockImplementation(async (_, { page = 0, per_page = 10 }) => {
    const number = Math.max(1, page)
    const ids = Array.from({ length: 600 }, (_, id) => String(id)).slice((number - 1) * per_page, number * per_page)
    return { hits: ids.map((id) => ({ document: { id, title: id } })), found: 600, page: number }
  })

let store: AppStore
beforeEach(() => {
  jest.useFakeTimers()
  store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ serializableCheck: false }).concat(cachedSearchApi.middleware),
    enhancers: (defaults) => defaults({ autoBatch: false }),
  }) as AppStore
  provideStore(store)
  answerPages()
})

const shown = () => foodSearch.selectFoundFoods(store.getState()).map(({ id }) => id)

test('tried foods are looked for page after page, each time until there is one to show', async () => {
  const foods = [logged('300'), logged('599')]
  store.dispatch(trackerApi.util.upsertQueryEntries([{ endpointName: 'getLogsForBaby', arg: '', value: { foods } }]))
  store.dispatch(foodSearch.setActiveFilters({ filters: { tried: 'true' } }))
  await store.dispatch(searchAnew())
  expect(shown()).toEqual(['300'])
  await store.dispatch(loadMore())
  expect(shown()).toEqual(['300', '599'])
  index.mockClear()
  await store.dispatch(loadMore())
  expect(index).not.toHaveBeenCalled()
})

test('a list of tried foods is outdated as soon as another baby and its logs are there', async () => {
  const isOutdated = () => foodSearch.isTriedListOutdated(store.getState())
  const bringLogs = (arg: string) =>
    store.dispatch(trackerApi.util.upsertQueryEntries([{ endpointName: 'getLogsForBaby', arg, value: { foods: [] } }]))
  bringLogs('')
  store.dispatch(foodSearch.setActiveFilters({ filters: { tried: 'true' } }))
  await store.dispatch(searchAnew())
  store.dispatch(setActiveBabyId('leo'))
  const seen = [isOutdated()]
  bringLogs('leo')
  seen.push(isOutdated())
  await store.dispatch(searchAnew())
  expect([...seen, isOutdated()]).toEqual([false, true, false])
})

test('a new search that fails leaves the list, and none of its pages follows the foods of the one before', async () => {
  await store.dispatch(searchAnew())
  index.mockRejectedValueOnce(new Error('The server is away'))
  await store.dispatch(searchAllFoods('plum'))
  index.mockClear()
  await store.dispatch(loadMore())
  expect([shown().length, index.mock.calls.length]).toEqual([20, 0])
})

test('a field that comes up anew holds the term that the list was searched for', async () => {
  await store.dispatch(searchAllFoods('plum'))
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children })
  expect(renderHook(useSearchField, { wrapper }).result.current.searchValue).toBe('plum')
})

test('each food that the parent typed in has one card behind the foods of the database', () => {
  const cards = [{ id: 'egg' }, { id: OTHER_FOOD_ID_CONTENTFUL, title: 'Other' }, { id: 'fig' }] as ListedFood[]
  const titles = (logs?: TrackedFood[]) => withCustomFoods(cards, logs).map(({ id, title }) => title ?? id)
  const own = logged(OTHER_FOOD_ID_CONTENTFUL, 'CUSTOM_FOOD#Soup#warm #1', 'CUSTOM_FOOD#Pita#', 'CUSTOM_FOOD#Soup#')
  expect(titles([logged('egg'), own])).toEqual(['egg', 'fig', 'Soup', 'Pita'])
  expect(titles([logged(OTHER_FOOD_ID_CONTENTFUL)])).toEqual(['egg', 'Other', 'fig'])
  expect(titles(undefined)).toEqual(['egg', 'Other', 'fig'])
})

test('suggests what fits the term, whatever was searched for before', () => {
  const cards = ['Sweet potato', 'Plátano', 'Potato bread'].map((title) => ({ title })) as ListedFood[]
  const titles = (term: string) => suggestionsFor(term, cards).map(({ title }) => title)
  expect([titles('potato '), titles('POTATO sw'), titles('platano'), titles('tato')]).toEqual([
    ['Sweet potato', 'Potato bread'],
    ['Sweet potato'],
    ['Plátano'],
    [],
  ])
})
