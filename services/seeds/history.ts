import { catalogue } from '../catalogue'
import { suits } from '../derived/age'
import { CATCH_ALL_FOOD } from '../state/customFoods'
import type { Baby } from '../state/types'
import type { Diary } from './diary'

const CLOCKS = ['08:15', '12:20', '17:40']

/** A long past: by turns a meal that the baby was old enough for and a single food, varied but the same each time. */
export const everyFewDays = (
  baby: Baby,
  diary: Diary,
  { from, to, step }: { from: number; to: number; step: number },
) => {
  const foods = catalogue.foods.filter(({ id, highRisk }) => id !== CATCH_ALL_FOOD && !highRisk)
  for (let daysAgo = from, turn = 0; daysAgo > to; daysAgo -= step / 2, turn++) {
    const day = Math.floor(daysAgo)
    const clock = CLOCKS[turn % CLOCKS.length] ?? '12:00'
    if (turn % 2) {
      const food = foods[(turn * 5) % foods.length]
      if (food) diary.food(day, clock, food.id)
      continue
    }
    const meals = catalogue.recipes.filter((recipe) => !recipe.notIndexed && suits(recipe, baby, diary.at(day).now))
    const meal = meals[(turn * 11) % meals.length]
    if (meal) diary.meal(day, clock, meal.id)
  }
}
