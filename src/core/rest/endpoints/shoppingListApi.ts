import { foodTitle } from '@/model/records/titles'
import { apiSlice } from '../apiSlice'
import { fields, identity, list, optional, text } from '../gaps'
import { foundIn } from '../lost-answers/ifLost'
import { showOnceSaved, takeOut, type Write } from '../optimistic/showAtOnce'
import { path } from '../path'
import { onceSaved } from '../tags'

type OfBaby = { babyId: string }

export type ShoppingListLine = {
  id: string
  title: string
  amount: number | string
  unit: string
  /** The amount as text, which may name the thing as well; "serving" or nothing where there is none. */
  lineUnit?: string
  /** "various" in the place of a meal, or of its id: several meals need it. */
  meal?: string
  mealId?: string
  mealTitle?: string
  image?: string
  skillId: string
  foodId?: string
  foodTitle?: string
}

export type ShoppingList = { lineShoppingList?: ShoppingListLine[] }

type Amount = { quantity: string; unit: string }
export type ShoppingListAddBody = {
  recipes: { recipeID: string; skillID: string }[]
  foods: ({ id: string; foodID: string; skillID: string } & Amount)[]
  customItems: ({ id: string; title: string; skillID: string } & Amount)[]
}

/** Every baby's list. */
const changed = onceSaved(['ShoppingList'])

/** Other lines than before that hold everything added: the ingredients of a meal may have joined those of another. */
function findAdded(before: ShoppingList, now: ShoppingList, { recipes, foods, customItems }: ShoppingListAddBody) {
  const known = new Map(before.lineShoppingList?.map(({ id, amount }) => [id, String(amount)]))
  const others = (now.lineShoppingList ?? []).filter(({ id, amount }) => known.get(id) !== String(amount))
  const has = (isIt: (line: ShoppingListLine) => boolean) => others.some(isIt)
  const isAdded =
    others.length > 0 &&
    recipes.every(({ recipeID }) => has(({ mealId }) => mealId === recipeID || mealId === 'various')) &&
    foods.every(({ foodID }) => has(({ foodId }) => foodId === foodID)) &&
    customItems.every((item) => has(({ title }) => title === item.title))
  return isAdded ? { shoppingListLinesAdded: others.filter(({ id }) => !known.has(id)).length } : undefined
}

const readLine = fields({ id: identity, title: foodTitle, amount: text, unit: text, skillId: text })

const queries = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getShoppingList: build.query<ShoppingList, OfBaby>({
      query: ({ babyId }) => path`/v3/babies/${babyId}/shopping-list`,
      transformResponse: fields({ lineShoppingList: optional(list(readLine)) }),
      providesTags: ['ShoppingList'],
    }),
  }),
})

/** Lines that the service has deleted don't wait for the next answer to go. */
const letGo = ({ babyId }: OfBaby, ids: readonly string[], write: Write) =>
  showOnceSaved(write, queries.endpoints.getShoppingList, babyId, ({ lineShoppingList = [] }) => {
    takeOut(lineShoppingList, ({ id }) => ids.includes(id))
  })

/** What a baby's family has to buy. Whether a line is ticked is known only to the device. */
export const shoppingListApi = queries.injectEndpoints({
  endpoints: (build) => ({
    addMealsFoodsToShoppingList: build.mutation<
      { shoppingListLinesAdded?: number },
      /** `before`: the list as it was before the first try. */
      OfBaby & { body: ShoppingListAddBody; before: ShoppingList }
    >({
      query: ({ babyId, body, before }) => ({
        url: path`/v3/babies/${babyId}/shopping-list/add-meals-foods`,
        method: 'POST',
        body,
        ifLost: foundIn(path`/v3/babies/${babyId}/shopping-list`, (now: ShoppingList) => findAdded(before, now, body)),
      }),
      invalidatesTags: changed,
    }),
    deleteShoppingListItem: build.mutation<unknown, OfBaby & { itemId: string }>({
      query: ({ babyId, itemId }) => ({
        url: path`/v3/babies/${babyId}/shopping-list/item/${itemId}`,
        method: 'DELETE',
      }),
      onQueryStarted: (line, write) => letGo(line, [line.itemId], write),
      invalidatesTags: changed,
    }),
    deleteShoppingListItems: build.mutation<unknown, OfBaby & { body: { itemIds: string[] } }>({
      query: ({ babyId, body }) => ({
        url: path`/v3/babies/${babyId}/shopping-list/items`,
        method: 'DELETE',
        body,
      }),
      onQueryStarted: (lines, write) => letGo(lines, lines.body.itemIds, write),
      invalidatesTags: changed,
    }),
    updateShoppingListItem: build.mutation<unknown, OfBaby & { itemId: string; body: Amount & { lineUnit: string } }>({
      query: ({ babyId, itemId, body }) => ({
        url: path`/v3/babies/${babyId}/shopping-list/item/${itemId}`,
        method: 'PUT',
        body,
      }),
      invalidatesTags: changed,
    }),
  }),
})

export const {
  useGetShoppingListQuery,
  useLazyGetShoppingListQuery,
  useAddMealsFoodsToShoppingListMutation,
  useDeleteShoppingListItemMutation,
  useDeleteShoppingListItemsMutation,
  useUpdateShoppingListItemMutation,
} = shoppingListApi
