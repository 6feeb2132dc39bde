import { foodById, type Recipe } from '../catalogue'
import { allergensOfFood } from '../catalogue/allergens'
import { CATCH_ALL_FOOD, customFoodNotes } from '../state/customFoods'
import { dayOf, secondsOf } from '../state/days'
import type { Baby, Day, FoodLog, MealLog, Occasion } from '../state/types'

type Given<Log> = Partial<Omit<Log, 'id' | 'createdAt'>>

/** Logged at the time that the parent states, or else now, on the day of that time unless another is given. */
const timeOf = (ts: number | undefined, { now, timeZone }: Occasion) => ({
  ts: ts ?? secondsOf(now),
  calendarKey: dayOf(ts === undefined ? now : momentOf(ts), timeZone),
})

/** Older apps wrote milliseconds. */
export const momentOf = (ts: number): Date => new Date(ts > 99_999_999_999 ? ts : ts * 1000)

export const logFood = (
  baby: Baby,
  occasion: Occasion,
  { foodId, ...given }: Given<FoodLog> & { foodId: string },
): FoodLog => {
  const log: FoodLog = {
    notes: '',
    reactions: [],
    tryAgain: false,
    favourite: false,
    mealLogId: null,
    ...timeOf(given.ts, occasion),
    ...given,
    id: occasion.newId('log'),
    foodId,
    createdAt: occasion.now.toISOString(),
  }
  baby.foodLogs.push(log)
  return log
}

/** A food eaten with a meal; one without an id in the catalogue is a free-text food. */
export type EatenFood = { id: string; title?: string; reactions?: string[] }

export const logMeal = (
  baby: Baby,
  occasion: Occasion,
  { recipeId, foods, ...given }: Given<MealLog> & { recipeId: string; foods: EatenFood[] },
): { meal: MealLog; foods: FoodLog[] } => {
  const meal: MealLog = {
    notes: '',
    reactions: [],
    ...timeOf(given.ts, occasion),
    ...given,
    id: occasion.newId('meal'),
    recipeId,
    createdAt: occasion.now.toISOString(),
  }
  baby.mealLogs.push(meal)
  const { id: mealLogId, ts, calendarKey } = meal
  const logged = foods.map(({ id, title = '', reactions = [] }) =>
    logFood(baby, occasion, {
      ...(foodById.has(id) && id !== CATCH_ALL_FOOD
        ? { foodId: id }
        : { foodId: CATCH_ALL_FOOD, notes: customFoodNotes(title) }),
      reactions,
      mealLogId,
      ts,
      calendarKey,
    }),
  )
  return { meal, foods: logged }
}

/** The meal with all foods of its recipe, as it is logged without asking. */
export const logWholeMeal = (baby: Baby, occasion: Occasion, recipe: Recipe, given: Given<MealLog> = {}) =>
  logMeal(baby, occasion, { ...given, recipeId: recipe.id, foods: recipe.foods.map((id) => ({ id })) })

const foodsOfMeal = (baby: Baby, mealLogId: string) => baby.foodLogs.filter((log) => log.mealLogId === mealLogId)

/** Only what is new for the meal is handed on to its foods: each may have been corrected by itself since. */
export const editMeal = (baby: Baby, meal: MealLog, edit: { notes: string; reactions: string[]; calendarKey: Day }) => {
  const isMoved = edit.calendarKey !== meal.calendarKey
  const hasOtherReactions = String(edit.reactions.toSorted()) !== String(meal.reactions.toSorted())
  Object.assign(meal, edit)
  for (const log of foodsOfMeal(baby, meal.id)) {
    if (isMoved) log.calendarKey = edit.calendarKey
    const canReact = log.reactions.length > 0 || allergensOfFood(log.foodId).length > 0
    if (hasOtherReactions && canReact) log.reactions = edit.reactions
  }
}

export const deleteMeal = (baby: Baby, id: string) => {
  baby.mealLogs = baby.mealLogs.filter((meal) => meal.id !== id)
  baby.foodLogs = baby.foodLogs.filter(({ mealLogId }) => mealLogId !== id)
}
