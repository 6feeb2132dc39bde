import { foodById, recipeById } from '../catalogue'
import { type EatenFood, logFood, logMeal } from '../changes/logs'
import { planMeals } from '../changes/plan'
import { settle } from '../changes/settle'
import { shopFor, shopForMeal } from '../changes/shopping'
import { buildSkill } from '../changes/skills'
import { dayOf, secondsOf } from '../state/days'
import type { Baby, FoodLog, MealLog, Occasion } from '../state/types'

const DAY_MS = 24 * 60 * 60 * 1000

export const bornDaysAgo = (days: number, { now }: Occasion) => new Date(now.getTime() - days * DAY_MS).toISOString()

/** By its id or by the name that follows the kind in it. */
const find = <T>(entries: ReadonlyMap<string, T>, kind: string, name: string): T => {
  const entry = entries.get(name) ?? entries.get(`${kind}-${name}`)
  if (!entry) throw new Error(`The seed names the ${kind} ${name}, which the catalogue does not hold.`)
  return entry
}
const foodNamed = (name: string) => find(foodById, 'food', name)
const recipeNamed = (name: string) => find(recipeById, 'recipe', name)
/** Several names stand in one text, parted by blanks. */
const foodIds = (names = '') => names.split(' ').flatMap((name) => (name ? foodNamed(name).id : []))
const recipeIds = (names = '') => names.split(' ').flatMap((name) => (name ? recipeNamed(name).id : []))

const ofSkill = (id: string) => ({ id, isFromSkill: true })

export type Diary = ReturnType<typeof diaryOf>

/**
 * Writes a baby's past as its parents would have, entry after entry, so that the state is one which the services can
 * really reach. Days count back from now; entries must come in order.
 */
export const diaryOf = (baby: Baby, { now, timeZone, newId }: Occasion) => {
  const clockNow = new Intl.DateTimeFormat('en-GB', { timeZone, timeStyle: 'medium' }).format(now)
  const millisecondsOf = (clock: string) =>
    clock.split(':').reduce((sum, part, place) => sum + Number(part) * 60 ** (2 - place) * 1000, 0)
  const midnight = now.getTime() - now.getMilliseconds() - millisecondsOf(clockNow)

  /** Never later than now: what is written for today has happened. */
  const at = (daysAgo: number, clock = '09:00'): Occasion => {
    const moment = midnight - daysAgo * DAY_MS + millisecondsOf(clock)
    return { now: new Date(Math.min(moment, now.getTime())), timeZone, newId }
  }
  const day = (daysAgo: number) => dayOf(new Date(midnight - daysAgo * DAY_MS + DAY_MS / 2), timeZone)

  return {
    at,
    day,
    food(daysAgo: number, clock: string, name: string, more: Partial<FoodLog> = {}) {
      const occasion = at(daysAgo, clock)
      const log = logFood(baby, occasion, { foodId: foodNamed(name).id, ...more })
      settle(baby, occasion)
      return log
    },
    /** With all foods of the recipe unless others are named. */
    meal(daysAgo: number, clock: string, name: string, more: Partial<MealLog> & { foods?: EatenFood[] } = {}) {
      const occasion = at(daysAgo, clock)
      const recipe = recipeNamed(name)
      logMeal(baby, occasion, { foods: recipe.foods.map((id) => ({ id })), ...more, recipeId: recipe.id })
      settle(baby, occasion)
    },
    note(daysAgo: number, notes: string) {
      const ts = secondsOf(at(daysAgo, '19:30').now)
      baby.dayNotes.push({ noteId: newId('note'), calendarKey: day(daysAgo), ts, notes })
    },
    build(daysAgo: number, skillId: string, chosen: { foods?: string; meals?: string; serie?: string }) {
      buildSkill(baby, at(daysAgo, '07:30'), {
        skillId,
        foods: foodIds(chosen.foods).map(ofSkill),
        recipes: recipeIds(chosen.meals).map(ofSkill),
        ...(chosen.serie && { serieId: `serie-${chosen.serie}` }),
      })
    },
    /** The meals of one day after the other, beginning so many days ago. */
    plan(writtenDaysAgo: number, firstDaysAgo: number, days: string[]) {
      const meals = days.flatMap((names, index) =>
        recipeIds(names).map((recipeId) => ({ recipeId, date: day(firstDaysAgo - index) })),
      )
      planMeals(baby, at(writtenDaysAgo, '07:40'), meals)
    },
    shop(meals: string, items: { food?: string; title?: string; quantity: string; unit: string }[] = []) {
      const occasion = at(0, '07:00')
      for (const id of recipeIds(meals)) shopForMeal(baby, occasion, recipeNamed(id), '')
      for (const { food, ...item } of items) {
        shopFor(baby, occasion, { ...item, skillId: '', ...(food && { foodId: foodNamed(food).id }) })
      }
    },
    list(listTitle: string, meals: string) {
      baby.recipeLists.push({ listId: newId('list'), listTitle, recipeIds: recipeIds(meals) })
    },
    mark(marks: { favouriteFoods?: string; laterFoods?: string; favouriteRecipes?: string; laterRecipes?: string }) {
      baby.favouriteFoods = foodIds(marks.favouriteFoods)
      baby.laterFoods = foodIds(marks.laterFoods)
      baby.favouriteRecipes = recipeIds(marks.favouriteRecipes)
      baby.laterRecipes = recipeIds(marks.laterRecipes)
    },
  }
}
