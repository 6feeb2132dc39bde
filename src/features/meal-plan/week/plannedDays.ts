import type { CurrentSkills, MealPlan, MealPlanRecipe } from '@/core/rest'
import { type WeekDay, weekOf } from '@/model/weeks'

export type PlannedDay = WeekDay & { meals: readonly MealPlanRecipe[] }

const NO_MEALS: readonly MealPlanRecipe[] = []

export const mealsOn = (plan: MealPlan | undefined, date: string) => plan?.recipes[date]?.recipes ?? NO_MEALS

/** Meals of a series are numbered by their titles; those without a number come last. */
function placeOf({ title }: { title: string }): number {
  const [number] = /\d+$/.exec(title) ?? []
  return number ? Number(number) : Number.MAX_VALUE
}

export const inOrder = (meals: readonly MealPlanRecipe[]): readonly MealPlanRecipe[] =>
  meals.length < 2 ? meals : [...meals].sort((one, other) => placeOf(one) - placeOf(other))

export const plannedWeek = (plan: MealPlan | undefined, offset: number, today?: Date): PlannedDay[] =>
  weekOf(offset, today).map((day) => ({ ...day, meals: inOrder(mealsOn(plan, day.date)) }))

const WEEKS_TO_SHOP_FOR = [0, 1, 2, 3]

/** The meals of a month from the given week on, each once. What the baby reacts to is not bought by itself. */
export const mealsToShopFor = (
  plan: MealPlan | undefined,
  offset: number,
  isAllergic: (meal: MealPlanRecipe) => boolean,
  today?: Date,
): MealPlanRecipe[] => {
  const meals = WEEKS_TO_SHOP_FOR.flatMap((week) => weekOf(offset + week, today))
    .flatMap(({ date }) => mealsOn(plan, date))
    .filter((meal) => !isAllergic(meal))
  return [...new Map(meals.map((meal) => [meal.sys.id, meal])).values()]
}

type Skills = CurrentSkills['activeSkills']

/** What can be planned: meals of the skills that the baby is learning. New ones come first, those of a series before others. */
export function candidatesOf(skills: Skills, tried: ReadonlySet<string>): Skills[number]['recipes'] {
  const recipes = new Map(skills.flatMap((skill) => skill.recipes).map((recipe) => [recipe.sys.id, recipe]))
  const rank = ({ sys, isFromSerie }: Skills[number]['recipes'][number]) =>
    (tried.has(sys.id) ? 2 : 0) + (isFromSerie ? 0 : 1)
  return [...recipes.values()].sort((one, other) => rank(one) - rank(other))
}
