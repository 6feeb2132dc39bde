/*
 * Keeps a baby's shopping list: shows it, adds meals, foods and free items, and changes or removes
 * lines. Lines are stored without regard to language, and lineRecord words them anew on each
 * reading. Adding goes through shopFor and shopForMeal, which may extend an existing line instead
 * of making one. The other writes touch baby.shopping directly.
 */
import { z } from 'zod'
import { foodById, recipeById } from '../catalogue'
import { unitIn } from '../catalogue/recipes/units'
import { numberOf, shopFor, shopForMeal, VARIOUS } from '../changes/shopping'
import type { ShoppingLine } from '../state/types'
import { pictureUrl, type View } from '../view'
import { anyBody, lookUp, notFound, type Routes } from './routes'

const lineRecord = (line: ShoppingLine, view: View) => {
  // A line of the parent's own has no food, and then it shows its own title and no picture.
  const food = foodById.get(line.foodId ?? '')
  const foodTitle = food?.title[view.language]
  const recipe = recipeById.get(line.recipeId ?? '')
  // A line shared by several meals carries VARIOUS in place of a recipe id; no recipe has to
  // match, and the word goes out untranslated. A line without a meal gets none of the three meal
  // fields.
  const mealTitle = line.recipeId === VARIOUS ? VARIOUS : recipe?.title[view.language]
  // The unit field takes the form for one. In lineUnit only the last word is replaced, in the form
  // for the amount: an amount of 2 pieces of pear reads "2 pieces", though the unit was sent as
  // piece.
  const unitWord = (word: string, amount: number) => unitIn(view.language, word, amount)
  return {
    id: line.id,
    title: line.title ?? foodTitle ?? '',
    amount: line.amount,
    unit: unitWord(line.unit, 1),
    lineUnit: line.lineUnit.replace(/\S+$/, (word) => unitWord(word, numberOf(line.amount))),
    skillId: line.skillId,
    ...(mealTitle && { meal: mealTitle, mealTitle, mealId: line.recipeId }),
    ...(food && { foodId: food.id, foodTitle, ...(food.picture && { image: pictureUrl(food.picture, view) }) }),
  }
}

/**
 * Quantities are kept as text because they can be fractions such as 1/2; a number is accepted and
 * turned into text, 2 into "2".
 */
const Item = z.object({ skillID: z.string().default(''), quantity: z.coerce.string(), unit: z.string() })
/**
 * Each list may be left out, so a body can bring only meals, only foods or only items.
 */
const NewLines = z.object({
  recipes: z.array(z.object({ recipeID: z.string(), skillID: z.string().default('') })).default([]),
  foods: z.array(Item.extend({ foodID: z.string() })).default([]),
  customItems: z.array(Item.extend({ title: z.string() })).default([]),
})

export const shoppingLists = ({ forBaby }: Routes) => {
  forBaby.get('/v3/babies/:babyId/shopping-list', ({ baby, view }) => ({
    lineShoppingList: baby.shopping.map((line) => lineRecord(line, view)),
  }))

  forBaby.write(
    'POST',
    '/v3/babies/:babyId/shopping-list/add-meals-foods',
    NewLines,
    ({ baby, body: { recipes, foods, customItems }, ...at }) => {
      // Taken before anything is added, for the count in the answer.
      const before = baby.shopping.length
      for (const { recipeID, skillID } of recipes) {
        // An unknown id may turn up after other lines were added; the 404 then drops the whole
        // working copy, so nothing of the call remains.
        shopForMeal(baby, at, lookUp(recipeById, 'recipe', recipeID), skillID)
      }
      for (const { foodID, skillID, quantity, unit } of foods) {
        const { id: foodId } = lookUp(foodById, 'food', foodID)
        shopFor(baby, at, { foodId, quantity, unit, skillId: skillID })
      }
      // These carry a title where foods carry a foodId, and there is no catalogue entry to check.
      for (const { title, skillID, quantity, unit } of customItems) {
        shopFor(baby, at, { title, quantity, unit, skillId: skillID })
      }
      // Counts new lines, not things sent: two foods of which one joins an existing line give 1.
      return { shoppingListLinesAdded: baby.shopping.length - before }
    },
  )

  forBaby.write(
    'PUT',
    '/v3/babies/:babyId/shopping-list/item/:lineId',
    z.object({ quantity: z.coerce.string(), unit: z.string(), lineUnit: z.string() }),
    ({ baby, params, body: { quantity, unit, lineUnit } }) => {
      const line = baby.shopping.find(({ id }) => id === params.lineId)
      if (!line) throw notFound('line', params.lineId)
      // Replaces all three together, since the reading takes the word form from the amount but the
      // rest of the text from lineUnit.
      Object.assign(line, { amount: quantity, unit, lineUnit })
    },
  )

  forBaby.write('DELETE', '/v3/babies/:babyId/shopping-list/item/:lineId', anyBody, ({ baby, params }) => {
    // Removing a single line answers 404 for an unknown id, while the call for several ignores
    // such ids.
    if (!baby.shopping.some(({ id }) => id === params.lineId)) throw notFound('line', params.lineId)
    baby.shopping = baby.shopping.filter(({ id }) => id !== params.lineId)
  })

  forBaby.write(
    'DELETE',
    '/v3/babies/:babyId/shopping-list/items',
    z.object({ itemIds: z.array(z.string()) }),
    ({ baby, body: { itemIds } }) => {
      baby.shopping = baby.shopping.filter(({ id }) => !itemIds.includes(id))
    },
  )
}
