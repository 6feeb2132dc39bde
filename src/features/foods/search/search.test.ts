import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from '@/app/store/create'
import { foodSearch } from '@/content/state'
import type { AppStore } from '@/core/store'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { TrackedFood } from '@/model/logs'
import { type ListedFood, withCustomFoods } from './results/customFoods'
import { suggestionsFor } from './suggestions'
import { useSearchField } from './useSearchField'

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
  act(() => void store.dispatch(foodSearch.resetSearch()))
  expect(result.current.searchValue).toBe('')
})

test('each food that the parent typed in has one card behind the foods of the database', () => {
  const cards = [{ id: 'egg' }, { id: OTHER_FOOD_ID_CONTENTFUL, title: 'Other' }, { id: 'fig' }] as ListedFood[]
  const titles = (logs?: TrackedFood[]) => withCustomFoods(cards, logs).map(({ id, title }) => title ?? id)
  const own = ['CUSTOM_FOOD#Soup#warm #1', 'CUSTOM_FOOD#Pita#', 'CUSTOM_FOOD#Soup#']
  expect(titles([logged('egg'), logged(OTHER_FOOD_ID_CONTENTFUL, ...own)])).toEqual(['egg', 'fig', 'Soup', 'Pita'])
  const untitled = logged(OTHER_FOOD_ID_CONTENTFUL, ...own, 'CUSTOM_FOOD##')
  expect(titles([untitled])).toEqual(['egg', 'Other', 'fig', 'Soup', 'Pita'])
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
