/*
 * Reads, logs, corrects and deletes whole meals. A meal log and the food logs made with it are
 * stored apart and tied together by mealLogId, so a reading has to join the two. Handlers check
 * ids and reshape the body first, then leave the change itself to the functions of changes/logs.
 * Single and bulk logging of plain recipes share eatMeal, which is exported for use elsewhere as
 * well.
 */
import { z } from 'zod'
import { foodById, recipeById } from '../catalogue'
import { deleteMeal, editMeal, logMeal, logWholeMeal } from '../changes/logs'
import { groupBy } from '../state/groupBy'
import { type Baby, Day, type FoodLog, type MealLog, type Occasion } from '../state/types'
import type { View } from '../view'
import { loggedFood, loggedTitle } from './records'
import { lookUp, notFound, type Routes } from './routes'

/**
 * The foods are handed in as logs and not taken from the meal, so a food whose log was deleted is
 * no longer listed.
 */
const mealLogRecord = ({ id, calendarKey, ts, notes, reactions }: MealLog, foods: FoodLog[], view: View) => ({
  id,
  calendarKey,
  ts,
  notes,
  reactions,
  customFoodIds: foods.map((log) => ({ id: log.foodId, title: loggedTitle(log, view.language) })),
})

/** The foods that were logged with the meal are the answer. */
export const eatMeal = (baby: Baby, at: Occasion, recipeId: string, view: View, given?: Partial<MealLog>) =>
  logWholeMeal(baby, at, lookUp(recipeById, 'recipe', recipeId), given).foods.map((log) => loggedFood(baby, log, view))

/**
 * The log must belong to the recipe in the address too: a valid log id under another recipe counts
 * as not found.
 */
const findMeal = (baby: Baby, recipeId: string, id: string) => {
  const meal = baby.mealLogs.find((one) => one.id === id && one.recipeId === recipeId)
  if (!meal) throw notFound('meal log', id)
  return meal
}

/**
 * A missing list counts as empty, so a correction sent without reactions clears those of the meal.
 */
const reactions = z.array(z.string()).default([])

const CustomizedMeal = z.object({
  recipeId: z.string(),
  calendarKey: Day,
  ts: z.coerce.number(),
  notes: z.string().default(''),
  reactions,
  customFoodIds: z.array(z.object({ id: z.string(), title: z.string().default('') })).default([]),
  foodReactionsIds: z.array(z.string()).default([]),
})

/**
 * Here id names the recipe to log, not an existing log.
 */
const MealEntry = z.object({
  id: z.string(),
  calendarKey: Day.optional(),
  ts: z.coerce.number().optional(),
  notes: z.string().default(''),
})

export const mealLogs = ({ forBaby }: Routes) => {
  forBaby.get('/v3/recipes/:babyId/all-logs', ({ baby, view }) => {
    // Grouping once spares a search through all food logs for each meal. A group whose key is no
    // meal's id is never asked for.
    const foods = groupBy(baby.foodLogs, ({ mealLogId }) => mealLogId)
    const recipes = groupBy(baby.mealLogs, ({ recipeId }) => recipeId)
    return {
      recipes: [...recipes].map(([recipeId, logs]) => ({
        recipeId,
        logs: logs.map((meal) => mealLogRecord(meal, foods.get(meal.id) ?? [], view)),
      })),
    }
  })

  // Whatever is left of the request after baby, body and view are taken out travels on as at, the
  // occasion that logMeal needs.
  forBaby.write(
    'POST',
    '/v3/recipes/:babyId/log-customized',
    CustomizedMeal,
    ({ baby, body: { customFoodIds, foodReactionsIds, ...given }, view, ...at }) => {
      lookUp(recipeById, 'recipe', given.recipeId)
      // A food may be named only among the reactions. With customFoodIds holding egg and
      // foodReactionsIds holding egg and pear, unnamed is just pear. Such ids must be in the
      // catalogue, whereas those in customFoodIds are not looked up here, since they may be a
      // family's own foods.
      const unnamed = foodReactionsIds.filter((id) => !customFoodIds.some((food) => food.id === id))
      for (const id of unnamed) lookUp(foodById, 'food', id)
      // The reactions are given once for the meal and copied only to the foods that are listed for
      // them.
      const foods = [...customFoodIds, ...unnamed.map((id) => ({ id }))].map((food) => ({
        ...food,
        reactions: foodReactionsIds.includes(food.id) ? given.reactions : [],
      }))
      const { meal, foods: logged } = logMeal(baby, at, { ...given, foods })
      return { recipeId: meal.recipeId, ...mealLogRecord(meal, logged, view) }
    },
  )

  // The editor leaves a blank note out, so a missing one empties it.
  forBaby.write(
    'PUT',
    '/v3/recipes/:babyId/:recipeId/log',
    z.object({ logId: z.string(), notes: z.string().default(''), reactions, calendarKey: Day.optional() }),
    ({ baby, params, body: { logId, notes, reactions, calendarKey } }) => {
      const meal = findMeal(baby, params.recipeId, logId)
      // Without a day in the body the meal keeps its own, unlike notes and reactions, which are
      // emptied when left out.
      editMeal(baby, meal, { notes, reactions, calendarKey: calendarKey ?? meal.calendarKey })
    },
  )

  // findMeal throws before deleteMeal is reached, so a log id that does not fit the recipe deletes
  // nothing.
  forBaby.write(
    'DELETE',
    '/v3/recipes/:babyId/:recipeId/log',
    z.object({ logId: z.string() }),
    ({ baby, params, body: { logId } }) => deleteMeal(baby, findMeal(baby, params.recipeId, logId).id),
  )

  forBaby.write(
    'POST',
    '/v2/babies/:babyId/log-recipe',
    z.object({ recipeId: z.string() }),
    ({ baby, body: { recipeId }, view, ...at }) => eatMeal(baby, at, recipeId, view),
  )

  forBaby.write(
    'POST',
    '/v2/babies/:babyId/log-recipes',
    z.object({ recipeIds: z.array(MealEntry) }),
    ({ baby, body: { recipeIds }, view, ...at }) =>
      recipeIds.flatMap(({ id, ...given }) => eatMeal(baby, at, id, view, given)),
  )
}
