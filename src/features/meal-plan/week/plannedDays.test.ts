/*
 * Checks the order of meals within a day and the choice of meals for a four-week shop, both
 * against one plan whose dates are counted from the current week.
 */
import type { MealPlan, MealPlanRecipe } from '@/core/rest'
import { addDaysToDate, weekOf } from '@/model/weeks'
import { inOrder, mealsToShopFor, plannedWeek } from './plannedDays'

const meal = (title: string) => ({ sys: { id: title }, title }) as MealPlanRecipe
const titles = (meals: readonly MealPlanRecipe[]) => meals.map(({ title }) => title)

const [monday, sunday] = [weekOf(0)[0]?.date ?? '', weekOf(0)[6]?.date ?? '']
/**
 * Four weeks are 28 days, so 27 days after the first one is the last day inside and 28 days after
 * it the first outside.
 */
const plan = {
  recipes: {
    [addDaysToDate(sunday, 1)]: { recipes: [meal('Next week'), meal('Porridge')] },
    [monday]: { recipes: [meal('Porridge'), meal('Egg 10'), meal('Egg 2')] },
    [addDaysToDate(monday, 27)]: { recipes: [meal('Last'), meal('Nuts')] },
    [addDaysToDate(monday, 28)]: { recipes: [meal('Too late')] },
  },
} as unknown as MealPlan

test('a day shows numbered meals first, in the order of their numbers', () => {
  expect(plannedWeek(plan, 0).map(({ meals }) => titles(meals))).toEqual([
    ['Egg 2', 'Egg 10', 'Porridge'],
    ...Array(6).fill([]),
  ])
  // Only digits at the end count: 'c 1' has a number, while 'b' and '3 a' tie and keep their given
  // order.
  expect(titles(inOrder(['b', '3 a', 'c 1'].map(meal)))).toEqual(['c 1', 'b', '3 a'])
})

test('four weeks are shopped for, each meal once, without what the baby reacts to', () => {
  const bought = mealsToShopFor(plan, 0, ({ title }) => title === 'Nuts')
  expect(titles(bought)).toEqual(['Porridge', 'Egg 10', 'Egg 2', 'Next week', 'Last'])
  expect(mealsToShopFor(undefined, 0, () => false)).toEqual([])
})
