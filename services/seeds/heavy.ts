/*
 * Builds one baby with 5000 food logs and 800 meal logs spread over 730 days, as a load to measure
 * against. The diary lends only its clock and build; the loop calls logFood and logMeal directly,
 * so settle does not run after each entry. The allergen statuses are therefore set by hand once
 * the loop is done.
 */
import { catalogue } from '../catalogue'
import { logFood, logMeal } from '../changes/logs'
import { CATCH_ALL_FOOD } from '../state/customFoods'
import { type Baby, newBaby, type Occasion } from '../state/types'
import { bornDaysAgo, diaryOf } from './diary'
import { FIRST_SKILL } from './skills'

const FOOD_LOGS = 5000
const MEAL_LOGS = 800
const DAYS = 730

/** Two years of a family that writes everything down, for measuring. */
export const max = (occasion: Occasion): Baby => {
  const baby = newBaby('baby-max', { name: 'Max', dob: bornDaysAgo(920, occasion) }, occasion.now)
  const { at, build } = diaryOf(baby, occasion)
  const foods = catalogue.foods.filter(({ id }) => id !== CATCH_ALL_FOOD)
  const recipes = catalogue.recipes.filter(({ notIndexed }) => !notIndexed)
  // Wraps the index round the list and gives an array of one entry, or an empty one for an empty
  // list.
  const pick = <T>(entries: T[], index: number) => entries.slice(index % entries.length).slice(0, 1)

  for (let index = 0; index < FOOD_LOGS; index++) {
    // One or zero: the differences add up to exactly MEAL_LOGS. Index 6 gives floor(1.12) -
    // floor(0.96) = 1, the first meal.
    const meals = Math.floor(((index + 1) * MEAL_LOGS) / FOOD_LOGS) - Math.floor((index * MEAL_LOGS) / FOOD_LOGS)
    const when = at(DAYS - Math.floor((index * DAYS) / FOOD_LOGS), `${8 + (index % 11)}:${10 + (index % 45)}`)
    const mealLogId = meals
      ? pick(recipes, index * 7).map(({ id }) => logMeal(baby, when, { recipeId: id, foods: [] }).meal.id)[0]
      : null
    for (const { id } of pick(foods, index * 13)) {
      const reactions = index % 97 ? [] : ['Mild itching']
      logFood(baby, when, { foodId: id, mealLogId, reactions, notes: index % 9 ? '' : 'Ate it all.' })
    }
  }
  baby.allergenStatus = { egg: 'done', dairy: 'done', peanut: 'done' }
  build(20, FIRST_SKILL, { foods: 'avocado banana pear', meals: 'avocado-mash' })
  return baby
}
