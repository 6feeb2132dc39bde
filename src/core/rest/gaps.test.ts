/*
 * Feeds gappy answers through the real endpoints and compares what ends up as their data. Each
 * case names an endpoint, the body the fake service sends and the data expected, so it covers an
 * endpoint's own reading as well as the helpers it is built from.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { apiSlice } from '.'
import { startFakeService } from './fakeService'

type Endpoints = Record<string, { initiate: (argument: unknown) => UnknownAction }>

/**
 * Gives back undefined when the endpoint refuses the body, since a failed query has no data.
 */
async function read(endpoint: string, body: unknown) {
  const { store } = startFakeService(() => ({ body }))
  // The same argument goes to every endpoint, even one that takes a bare id: the fake service
  // answers alike whatever is asked.
  const query = (apiSlice.endpoints as object as Endpoints)[endpoint]?.initiate({ babyId: 'mia' })
  return (await (store.dispatch(query as UnknownAction) as unknown as Promise<{ data?: unknown }>)).data
}

/**
 * Complete, so it has to come back as it is. The copy with `sys: null` has lost its identity and
 * has to vanish from its list.
 */
const food = { sys: { id: 'egg' }, title: 'Egg', categories: [] }
/**
 * The one usable log among `null` and `{}`, which are both dropped.
 */
const log = { M: { ts: { N: '1700000000' }, calendarKey: { S: '2023-11-14' } } }

// Three outcomes recur. A harmless gap gets a default, such as `''`, 0 or 'Meal'; an entry without
// its id is dropped, so three favourites shrink to one; and an unknown such as `allergens: null`
// loses its key instead of becoming an empty list.
it.each([
  [
    'getBaby',
    { id: 'mia', name: ' Mia ', theme: null, allergens: null, readinessquiz: null, dietary: ['Vegan', null] },
    { id: 'mia', name: 'Mia', dob: '', icon: '', colour: '', dietary: ['Vegan'] },
  ],
  ['getRecipeBookmarksForBaby', {}, []],
  ['getFavourites', { foods: [{ foodId: 'egg' }, null, {}] }, { foods: [{ foodId: 'egg' }] }],
  [
    'getFoodsTried',
    { foodsByStages: [{ title: 'First', foods: [food, { ...food, sys: null }] }, {}], foods: null },
    {
      foodsByStages: [
        { title: 'First', foods: [food] },
        { title: '', foods: [] },
      ],
      foods: { foodsTriedCount: 0, foodsTriedIds: [] },
    },
  ],
  ['getProgress', {}, { foodsTried: 0, mealsCooked: 0, stages: [] }],
  [
    'getShoppingList',
    { lineShoppingList: [{ id: 'l1', title: null, meal: null, amount: 2 }] },
    { lineShoppingList: [{ id: 'l1', title: 'Food', amount: 2, unit: '', skillId: '' }] },
  ],
  ['getCurrentOrvantaItem', {}, null],
  [
    'getCurrentOrvantaItem',
    { sys: { id: 'c1' }, recipes: [{ sys: { id: 'r1' }, allergens: null }, { isFromSerie: true }], currentSerie: null },
    { sys: { id: 'c1' }, title: '', recipes: [{ sys: { id: 'r1' }, title: 'Meal' }] },
  ],
  // Nobody knows what was logged, or whose babies these are.
  ['getLogsForBaby', { foods: null }, { foods: [], isSilent: true }],
  ['getBabies', null, undefined],
  [
    'getLogsForBaby',
    { foods: [{ foodId: 'egg', logs: { a: log, b: null, c: {} } }, { foodId: 'pear' }, null] },
    {
      foods: [
        { foodId: 'egg', logs: { a: log } },
        { foodId: 'pear', logs: {} },
      ],
    },
  ],
  [
    'getAllRecipeLogs',
    {
      recipes: [
        { recipeId: 'soup', logs: [{ id: 'a', customFoodIds: [null, { id: 'egg', title: null }] }, { id: 'b' }] },
      ],
    },
    {
      recipes: [
        {
          recipeId: 'soup',
          logs: [
            { id: 'a', customFoodIds: [{ id: 'egg', title: 'Food' }] },
            { id: 'b', customFoodIds: [] },
          ],
        },
      ],
    },
  ],
])('%s reads %j', async (endpoint, answer, expected) => {
  // The toolkit logs an error thrown while an answer is being read, as happens for `getBabies`,
  // and that would clutter the output.
  jest.spyOn(console, 'error').mockImplementation()
  // Strict, because a key that holds undefined would otherwise pass for one that is absent.
  expect(await read(endpoint, answer)).toStrictEqual(expected)
})
