import { toAllergenId } from '@/model/allergens'
import { getCalendarKey } from '@/model/days'
import { takeOut } from '../optimistic/showAtOnce'
import type { CurrentSkills } from './schemas/skills'

type Meal = { sys: { id: string }; status?: string }
type Plan = { recipes: Record<string, { recipes: Meal[] }> }

/** A meal was eaten, which counts for every skill that asks for it. */
export function markEaten(skills: CurrentSkills, recipeId: string): void {
  const { activeSkills, previousSkill, uncompletedRecipesFromCompletedSkills: leftOver = [] } = skills
  const isIt = ({ sys }: Meal) => sys.id === recipeId
  for (const { recipes, series } of previousSkill ? [...activeSkills, previousSkill] : activeSkills) {
    for (const meal of [recipes, ...series.map((serie) => serie.recipes)].flat().filter(isIt)) meal.status = 'completed'
  }
  takeOut(leftOver, isIt)
}

/** What was reported counts at once, also in an answer that doesn't know of it yet. */
export function markReported({ babyAllergens }: Pick<CurrentSkills, 'babyAllergens'>, allergen: string): void {
  if (!babyAllergens) return
  const name = toAllergenId(allergen)
  takeOut(babyAllergens, (entry) => toAllergenId(entry.name) === name)
  babyAllergens.unshift({ name, status: 'reported' })
}

type Removal = { skillId: string; type: 'food' | 'recipe' | 'serie'; ids: readonly string[] }

/** Takes items out of a skill. What the service takes along with them goes with its next answer. */
export function leaveSkill(skills: CurrentSkills, { skillId, type, ids }: Removal): void {
  const isNamed = ({ id }: { id: string }) => ids.includes(id)
  const isMeal = ({ sys }: Meal) => isNamed(sys)
  for (const { foods, recipes, series } of skills.activeSkills.filter((skill) => skill.skillId === skillId)) {
    if (type === 'food') takeOut(foods, isNamed)
    if (type === 'recipe') takeOut(recipes, isMeal)
    if (type === 'serie') {
      const ofSerie = series.filter(isNamed).flatMap((serie) => serie.recipes.map(({ sys }) => sys.id))
      takeOut(recipes, ({ sys }) => ofSerie.includes(sys.id))
      takeOut(series, isNamed)
    }
  }
  if (type === 'recipe') takeOut(skills.uncompletedRecipesFromCompletedSkills ?? [], isMeal)
}

/** Takes meals out of a plan, each day for itself. A day without meals isn't listed. */
export function leavePlan({ recipes: days }: Plan, isGone: (recipeId: string, day: string) => boolean): void {
  for (const [day, { recipes }] of Object.entries(days)) {
    takeOut(recipes, ({ sys }) => isGone(sys.id, day))
    if (recipes.length === 0) delete days[day]
  }
}

/** The planned day that a meal eaten today counts for. */
export const dayToComplete = (
  { recipes: days }: Plan,
  recipeId: string,
  today = getCalendarKey(),
): string | undefined =>
  Object.keys(days)
    .filter((day) => day >= today)
    .sort()
    .find((day) => days[day]?.recipes.some(({ sys, status }) => sys.id === recipeId && status !== 'completed'))
