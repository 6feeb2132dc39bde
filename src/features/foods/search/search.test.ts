/*
 * Checks four rules of the food search: how the field follows the term in the store, when an
 * emptied field ends a search, how typed-in foods become cards, and which foods are suggested. The
 * first two run on real stores built from the app's root reducer, with a mocked index client in
 * place of the service. The last two call plain functions with small lists.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from '@/app/store/create'
import { cachedSearchApi } from '@/content/search/cache'
import { searchFoodIndex } from '@/content/search/clients/foodIndex'
import { foodSearch } from '@/content/state'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { TrackedFood } from '@/model/logs'
import { searchAllFoods, settleTerm } from './actions'
import { type ListedFood, withCustomFoods } from './results/customFoods'
import { suggestionsFor } from './suggestions'
import { useSearchField } from './useSearchField'

// Jest lifts this above the imports, so the search code gets the mock too. It has no answer until
// a case gives it one.
jest.mock('@/content/search/clients/foodIndex')

/**
 * Each note becomes a log of its own, keyed log-0, log-1 and so on. Without notes the food is
 * tracked but its logs are empty.
 */
const logged = (foodId: string, ...notes: string[]): TrackedFood => ({
  babyId: '',
  foodId,
  logs: Object.fromEntries(notes.map((S, index) => [`log-${index}`, { M: { notes: { S } } }])),
})

test('the field holds the term as it was left, and follows whoever else searches', () => {
  const store = configureStore({ reducer: rootReducer }) as AppStore
  store.dispatch(foodSearch.setSearchTerm('plum'))
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children })
  const { result } = renderHook(useSearchField, { wrapper })
  expect(result.current.searchValue).toBe('plum')
  // The reset goes past the field, straight to the store, as another part of the app would do it.
  act(() => void store.dispatch(foodSearch.resetSearch()))
  expect(result.current.searchValue).toBe('')
})

test.each([
  ['has found foods', async () => ({ hits: [{ document: { id: 'plum' } }], found: 1, page: 1 }), 'plum'],
  ['has found nothing', async () => ({ hits: [], found: 0, page: 1 }), ''],
  ['has no answer yet', () => new Promise<never>(() => {}), ''],
])('an emptied field leaves a search alone only if it has found foods: this one %s', async (_, answer, term) => {
  // What is found is kept for a day.
  jest.useFakeTimers()
  const store = configureStore({
    reducer: rootReducer,
    // RTK Query needs the middleware of its api beside the reducer to look after what it caches.
    middleware: (defaults) => defaults().concat(cachedSearchApi.middleware),
  }) as AppStore
  provideStore(store)
  jest.mocked(searchFoodIndex).mockImplementation(answer)
  void store.dispatch(searchAllFoods('plum'))
  // Lets answers that are ready arrive. The search itself can't be awaited, as in the third case
  // its promise never settles.
  await act(async () => {})
  store.dispatch(settleTerm(''))
  expect(foodSearch.selectSearch(store.getState()).term).toBe(term)
})

test('each food that the parent typed in has one card behind the foods of the database', () => {
  // Only the shared card has a title here, so `titles` shows the others by their ids.
  const cards = [{ id: 'egg' }, { id: OTHER_FOOD_ID_CONTENTFUL, title: 'Other' }, { id: 'fig' }] as ListedFood[]
  const titles = (logs?: TrackedFood[]) => withCustomFoods(cards, logs).map(({ id, title }) => title ?? id)
  // Soup was logged twice with different endings but gets one card, in the place of its first log:
  // Soup, then Pita.
  const own = ['CUSTOM_FOOD#Soup#warm #1', 'CUSTOM_FOOD#Pita#', 'CUSTOM_FOOD#Soup#']
  expect(titles([logged('egg'), logged(OTHER_FOOD_ID_CONTENTFUL, ...own)])).toEqual(['egg', 'fig', 'Soup', 'Pita'])
  // The last note has an empty title, so the shared card is still needed and keeps its place
  // between egg and fig.
  const untitled = logged(OTHER_FOOD_ID_CONTENTFUL, ...own, 'CUSTOM_FOOD##')
  expect(titles([untitled])).toEqual(['egg', 'Other', 'fig', 'Soup', 'Pita'])
  expect(titles([logged(OTHER_FOOD_ID_CONTENTFUL)])).toEqual(['egg', 'Other', 'fig'])
  expect(titles(undefined)).toEqual(['egg', 'Other', 'fig'])
})

test('suggests what fits the term, whatever was searched for before', () => {
  const cards = ['Sweet potato', 'Plátano', 'Potato bread'].map((title) => ({ title })) as ListedFood[]
  const titles = (term: string) => suggestionsFor(term, cards).map(({ title }) => title)
  // The space behind the first term adds no word, case and accents don't count, and the order of
  // words is free. The last term finds nothing because it stands inside a word, not at its start.
  expect([titles('potato '), titles('POTATO sw'), titles('platano'), titles('tato')]).toEqual([
    ['Sweet potato', 'Potato bread'],
    ['Sweet potato'],
    ['Plátano'],
    [],
  ])
})
