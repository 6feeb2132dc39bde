/*
 * Runs the food search thunk against the app's root reducer with the search index mocked, and
 * reads the outcome through selectFoodSearch. Each test gets a new store, and the mock answers
 * from 45 made-up foods unless a test queues another answer first. Covered are paging, answers
 * that can't be used, a failed call and a search overtaken by a newer one.
 */
import { configureStore } from '@reduxjs/toolkit'
import { rootReducer } from '@/app/store/create'
import { searchFoodIndex } from '@/content/search/clients/foodIndex'
import type { AppStore } from '@/core/store'
import { handleFoodSearch, selectFoodSearch } from '.'

jest.mock('@/content/search/clients/foodIndex')
const index = jest.mocked(searchFoodIndex)

const food = (number: number) => ({
  id: `food-${number}`,
  objectID: `food-${number}`,
  title: `Food ${number}`,
  slug: `food-${number}`,
  foodType: ['Fruit'],
  featureImage: { fields: { image: { fields: { file: { url: '//assets.test/food.png' } } } } },
  nutritionRating: 4,
  prepTime: 0,
  poopFriendly: false,
  ironRich: false,
  eaterExperience: '6 months',
  content: [],
  createdAt: 0,
})
const foods = Array.from({ length: 45 }, (_, number) => food(number))

/** Like the real one it counts pages from 1 and takes 0 for 1. */
const answer = ({ page = 0 }, all = foods) => {
  // Pages 0 and 1 both start at 0. Of the 45 foods, page 3 starts at 40 and brings the last 5, and
  // page 4 starts at 60 and brings none, while found stays 45.
  const start = 20 * (Math.max(1, page) - 1)
  return { hits: all.slice(start, start + 20).map((document) => ({ document })), found: all.length, page }
}

let store: AppStore
beforeEach(() => {
  // mockReset also drops queued one-time answers, so none is left over for the next test.
  index.mockReset().mockImplementation(async (_, params) => answer(params))
  store = configureStore({ reducer: rootReducer, enhancers: (defaults) => defaults({ autoBatch: false }) }) as AppStore
})

const search = (term: string, page?: number) => store.dispatch(handleFoodSearch({ term, page }))
const state = () => selectFoodSearch(store.getState())

test('every further page brings new foods, until there are none', async () => {
  const counts = []
  await search('', 0)
  expect(index).toHaveBeenCalledWith('foods', expect.objectContaining({ q: '*', filter_by: 'relatedRecipesCount:>0' }))
  for (let step = 0; step < 4; step += 1) {
    // Counted before the next search, so what the fifth search leaves is covered only by the check
    // for 45 different ids below.
    counts.push(state().results.length)
    await search('', state().currentPage + 1)
  }
  expect(counts).toEqual([20, 40, 45, 45])
  expect(new Set(state().results.map(({ document }) => document.id)).size).toBe(45)
})

test('the last term counts; a crooked food is left out, a crooked page and a lost connection leave what was found', async () => {
  const { nutritionRating: _, ...crooked } = food(99)
  index.mockResolvedValueOnce({ hits: [{ document: crooked }, { document: food(98) }], found: 2, page: 1 })
  await search('', 0)
  const held = state().results
  expect(held).toMatchObject([{ document: { id: 'food-98' } }])

  // No food on this page can be used, so the results must stay as held, and likewise after the
  // rejected call that follows.
  index.mockResolvedValueOnce({ hits: [{ document: crooked }], found: 1, page: 1 })
  await search('a', 0)
  index.mockRejectedValueOnce(new Error('Unreachable hosts - no answer'))
  await search('a', 0)
  expect(state()).toMatchObject({ results: held, isSearching: false, searchTerm: 'a' })

  // Not awaited, so 'ba' begins while 'b' is still open. The answer to 'b' must not replace the
  // one food found for 'ba'.
  const late = search('b', 0)
  index.mockImplementation(async (_, params) => answer(params, [food(7)]))
  await search('ba', 0)
  await late
  expect(state()).toMatchObject({ isSearching: false, searchTerm: 'ba' })
  expect(state().results).toHaveLength(1)
})
