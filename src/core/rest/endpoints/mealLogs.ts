import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import { type EatenFood, type EatenMeal, type MealLogs, readMealLogs, readNotes, writeNotes } from '@/model/logs'
import { foundIn } from '../lost-answers/ifLost'
import { path } from '../path'
import { tellsWhatWasSent } from './foodLogs'

export type NewMealLog = {
  recipeId: string
  calendarKey: string
  ts: number
  notes?: string
  reactions?: string[]
  /** The foods of the recipe that were eaten. */
  customFoodIds?: EatenFood[]
  /** Those of them that carry an allergen. */
  foodReactionsIds?: string[]
}

type WholeMeal = Pick<NewMealLog, 'recipeId' | 'ts' | 'notes'> & Partial<Pick<NewMealLog, 'calendarKey'>>

const isMeal = (log: EatenMeal, { recipeId, ts, notes = '', calendarKey = log.calendarKey }: WholeMeal) =>
  log.recipeId === recipeId && log.ts === ts && log.notes === notes && log.calendarKey === calendarKey

/** A meal that was just logged as a whole: which foods that are, and on which day unless it was sent, the service says. */
export const findWholeMeal = ({ recipes }: MealLogs, meal: WholeMeal): EatenMeal | undefined =>
  readMealLogs(recipes).find((log) => isMeal(log, meal))

const titleOf = ({ title }: EatenFood) => readNotes(writeNotes({ customTitle: title, note: '' })).customTitle

/** Foods that the parent typed in share one id. The others bear their title in the language of whoever asks. */
const isSameFood = (sent: EatenFood, stored: EatenFood) =>
  stored.id === OTHER_FOOD_ID_CONTENTFUL ? titleOf(sent) === titleOf(stored) : sent.id === stored.id

const areSameFoods = (sent: readonly EatenFood[], stored: readonly EatenFood[]) =>
  sent.length === stored.length && stored.every((food) => sent.some((one) => isSameFood(one, food)))

/** A meal that was just logged as the parent has told it. It may have been sent before with less in it. */
export const findMealLog = (
  { recipes }: MealLogs,
  { notes: note = '', reactions = [], customFoodIds, ...meal }: NewMealLog,
  isOnly = true,
): EatenMeal | undefined =>
  readMealLogs(recipes).find(
    (log) =>
      isMeal(log, { ...meal, notes: log.notes }) &&
      tellsWhatWasSent({ ...log, note: log.notes }, { note, reactions }, isOnly) &&
      (!customFoodIds || areSameFoods(customFoodIds, log.customFoodIds)),
  )

/** For a meal that the service gives its moment itself: its foods, told by the logs that there were before. */
export const foodsOfNewMeal = (babyId: string, recipeId: string, earlierLogIds: readonly string[]) =>
  foundIn(
    path`/v3/recipes/${babyId}/all-logs`,
    ({ recipes }: MealLogs) =>
      recipes
        .find((recipe) => recipe.recipeId === recipeId)
        ?.logs.find(({ id }) => !earlierLogIds.includes(id))
        ?.customFoodIds.map((food) => ({ food })),
    (foods: readonly unknown[]) => foods.length > 0,
  )
