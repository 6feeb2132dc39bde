/*
 * Tests the shopping list against a fake service whose writes all fail. The first test touches
 * lines that are already gone from the service and expects them to leave the cached list. The
 * second lets the answer to an added meal get lost and expects the outcome to be worked out from
 * the lines before and now.
 */
import { startFakeService } from '../fakeService'
import { type ShoppingListLine, shoppingListApi } from './shoppingListApi'

const { getShoppingList, updateShoppingListItem, deleteShoppingListItem, addMealsFoodsToShoppingList } =
  shoppingListApi.endpoints

/**
 * The cast allows lines without `skillId`, which these tests don't need.
 */
const line = (id: string, more: object = {}) => ({ id, title: id, amount: 1, unit: 'cup', ...more }) as ShoppingListLine

/**
 * A GET reads `list.lines` at the time of the call, so a test changes the service by assigning new
 * lines. A POST gets 504, which leaves its outcome open; PUT and DELETE get 404.
 */
function start(lines: ShoppingListLine[]) {
  const list = { lines }
  const service = startFakeService(async ({ call }) =>
    call.startsWith('GET')
      ? { body: { lineShoppingList: list.lines } }
      : { status: call.startsWith('POST') ? 504 : 404 },
  )
  const shown = () => getShoppingList.select({ babyId: 'mia' })(service.store.getState()).data?.lineShoppingList
  return { ...service, list, shown }
}

test('a line that the other parent has deleted leaves the list when it is touched', async () => {
  const { store, list, shown } = start([line('milk'), line('eggs')])
  await store.dispatch(getShoppingList.initiate({ babyId: 'mia' }))
  list.lines = [line('eggs')]
  const body = { quantity: '2', unit: 'cup', lineUnit: '2 cups' }
  const { error } = await store.dispatch(updateShoppingListItem.initiate({ babyId: 'mia', itemId: 'milk', body }))
  expect(error).toMatchObject({ status: 404 })
  // The failed update starts a new fetch of the list, which has to end before the cache is read.
  await Promise.all(store.dispatch(shoppingListApi.util.getRunningQueriesThunk()))
  expect(shown()?.map(({ id }) => id)).toEqual(['eggs'])
  list.lines = []
  await store.dispatch(deleteShoppingListItem.initiate({ babyId: 'mia', itemId: 'eggs' }))
  expect(shown()).toEqual([])
})

// Before, there was one line, milk with amount 1. Oats is a new id for the meal, so 1 is added;
// milk with amount 2 and 'various' has changed under a known id, so 0 are. Soap belongs to no
// meal, and an unchanged list holds nothing different, so both give undefined.
test.each([
  ['its ingredients are new', [line('milk'), line('oats', { mealId: 'porridge' })], { shoppingListLinesAdded: 1 }],
  ['its ingredients joined others', [line('milk', { amount: 2, mealId: 'various' })], { shoppingListLinesAdded: 0 }],
  ['somebody added something else', [line('milk'), line('soap')], undefined],
  ['nothing has changed', [line('milk')], undefined],
])('a meal whose answer got lost is looked up: %s', async (_name, now, answer) => {
  const { store } = start(now)
  const body = { recipes: [{ recipeID: 'porridge', skillID: '' }], foods: [], customItems: [] }
  const before = { lineShoppingList: [line('milk')] }
  const { data } = await store.dispatch(addMealsFoodsToShoppingList.initiate({ babyId: 'mia', body, before }))
  expect(data).toEqual(answer)
})
