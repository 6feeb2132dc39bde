/*
 * Holds the one table of senders through which kept logs go to the service, for a first try as
 * well as for a later one. The names, arguments and answers of the writes are derived from that
 * table, so a new entry widens the types of the outbox too. Corrections go through `changeLogs`,
 * and a meal passes `logMeal`, which may have to find the suspected foods first.
 */
import { apiGetRecipeByIdAWS } from '@/content'
import { recipesApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { i18n } from '@/i18n'
import type { EatenMeal, FoodLog } from '@/model/logs'
import { changeFoodLog, changeMealLog, type LogChanges } from '../changeLogs'
import { suspectsAmong } from '../suspects'

const { createLog, createLogs, logRecipes, logNote, editNote } = trackerApi.endpoints
const { logCustomizedRecipe } = recipesApi.endpoints

type ArgumentOf<Endpoint extends { initiate: (argument: never) => unknown }> = Parameters<Endpoint['initiate']>[0]

type FoodCorrection = { babyId: string; seen: FoodLog; changes: LogChanges & { tryAgain?: boolean } }
type MealCorrection = { babyId: string; seen: EatenMeal; changes: LogChanges }

type Meal = ArgumentOf<typeof logCustomizedRecipe>

const foodsOf = async ({ recipeId }: Meal) =>
  (await apiGetRecipeByIdAWS(recipeId, i18n.locale)).data.recipeContent.foodsInRecipeCollection

/** A reaction has to stand with a food, or nobody finds it: with each, where none bears a common allergen. */
async function logMeal(meal: Meal) {
  let { foodReactionsIds: suspects = [] } = meal
  // Suspects that are already named stay as they are, and without a reaction none are looked for.
  if (meal.reactions?.length && suspects.length === 0) {
    try {
      // The recipe is fetched only where `customFoodIds` is missing; an empty list counts as an
      // answer.
      const eaten = meal.customFoodIds ?? (await foodsOf(meal))
      suspects = suspectsAmong(eaten)
      // Oats and egg leave only egg as a suspect, while oats and coconut have no common allergen
      // and are both named.
      if (suspects.length === 0) suspects = eaten.map(({ id }) => id)
    } catch (error) {
      // Returned in the shape of an endpoint's answer, so callers find it under `error` as usual;
      // the meal isn't sent.
      return { error }
    }
  }
  const foodReactionsIds = suspects.length > 0 ? suspects : undefined
  return store.dispatch(logCustomizedRecipe.initiate({ ...meal, foodReactionsIds }))
}

/** All that is kept on the device until the service has it: what a parent has typed about a meal or a day. */
export const writes = {
  createLog: (log: ArgumentOf<typeof createLog>) => store.dispatch(createLog.initiate(log)),
  createLogs: (logs: ArgumentOf<typeof createLogs>) => store.dispatch(createLogs.initiate(logs)),
  logCustomizedRecipe: logMeal,
  logRecipes: (meals: ArgumentOf<typeof logRecipes>) => store.dispatch(logRecipes.initiate(meals)),
  logNote: (note: ArgumentOf<typeof logNote>) => store.dispatch(logNote.initiate(note)),
  editNote: (note: ArgumentOf<typeof editNote>) => store.dispatch(editNote.initiate(note)),
  changeFoodLog: ({ babyId, seen, changes }: FoodCorrection) => changeFoodLog(babyId, seen, changes),
  changeMealLog: ({ babyId, seen, changes }: MealCorrection) => changeMealLog(babyId, seen, changes),
}

export type WriteName = keyof typeof writes
export type ArgsOf<Name extends WriteName> = Parameters<(typeof writes)[Name]>[0]
/**
 * What a sender resolves to, so that `sendFromOutbox` can answer just as the endpoint does.
 */
export type AnswerOf<Name extends WriteName> = Awaited<ReturnType<(typeof writes)[Name]>>

/** A write with what it sends. */
export type Write = { [Name in WriteName]: { write: Name; args: ArgsOf<Name> } }[WriteName]
