/*
 * Checks that a failed page of the food search isn't requested again by scrolling, only by
 * searchAgain. The hook runs against the real root reducer, while the search client is mocked and
 * its answers are queued in the order in which they are used.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from '@/app/store/create'
import { type FoodSearchAnswer, searchFoodIndex } from '@/content/search/clients/foodIndex'
import { useFoundFoods } from './useFoundFoods'

jest.mock('@/content/search/clients/foodIndex')
const index = jest.mocked(searchFoodIndex)

/**
 * One hit out of 45 found leaves further pages to ask for, without which searchFurther would do
 * nothing.
 */
const answer = (id: string) => {
  const image = { fields: { image: { fields: { file: { url: '//assets.test/food.png' } } } } }
  const texts = { id, objectID: id, title: id, slug: id, eaterExperience: '6 months' }
  const facts = { nutritionRating: 4, prepTime: 0, poopFriendly: false, ironRich: false, createdAt: 0 }
  const document = { ...texts, ...facts, foodType: ['Fruit'], content: [], featureImage: image }
  return { hits: [{ document }], found: 45, page: 1 } as unknown as FoodSearchAnswer
}

test('a further page that failed is asked for again only when the parent wants it', async () => {
  // Without auto-batching, subscribers hear of each action at once instead of in a later, delayed
  // notification.
  const store = configureStore({ reducer: rootReducer, enhancers: (defaults) => defaults({ autoBatch: false }) })
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children })
  index.mockResolvedValueOnce(answer('pear')).mockRejectedValueOnce(new Error('Unreachable hosts'))
  const { result } = renderHook(() => useFoundFoods('', undefined, undefined), { wrapper })
  await act(async () => {})
  // The end of the list is still in sight after the failure.
  await act(async () => result.current.searchFurther())
  // This call must send nothing, as the page before it failed.
  await act(async () => result.current.searchFurther())
  expect(result.current).toMatchObject({ hasFailed: true, foods: [{ title: 'pear' }] })

  index.mockResolvedValueOnce(answer('plum'))
  await act(async () => void result.current.searchAgain())
  expect(result.current).toMatchObject({ hasFailed: false, foods: [{ title: 'pear' }, { title: 'plum' }] })
  // First page, failed page, repeated page: a request from the second searchFurther would add a
  // fourth entry.
  expect(index.mock.calls.map(([, { page }]) => page)).toEqual([0, 1, 1])
})
