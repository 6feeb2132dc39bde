import type { CurrentSkills, HomeMealPlan } from '@/core/rest'
import { allergiesOf, calculateIsBabyAllergic, isMarkedAllergic, toAllergenId } from '@/model/allergens'

type Skill = CurrentSkills['activeSkills'][number]
type Contents = { allergens?: readonly string[] | null }

/** Whether a meal holds an allergen that may have caused a reaction. */
export function holdsSuspect(suspects: readonly string[] = []) {
  const avoided = allergiesOf(suspects)
  return ({ allergens }: Contents): boolean => calculateIsBabyAllergic(allergens ?? [], avoided)
}

/**
 * The skills without the allergens that may have caused a reaction: nothing invites to them until the parent has said how
 * to go on.
 */
export function withoutSuspects(current: CurrentSkills, suspects: readonly string[] = []): CurrentSkills {
  if (suspects.length === 0) return current
  const avoided = allergiesOf(suspects)
  const isSuspect = holdsSuspect(suspects)
  const isFine = (meal: Contents) => !isSuspect(meal)

  const rest = (skill: Skill): Skill => ({
    ...skill,
    foods: skill.foods.filter(
      ({ title, allergens }) => !isMarkedAllergic({ title, attributes: { allergens } }, avoided),
    ),
    recipes: skill.recipes.filter(isFine),
    series: skill.series.filter(({ allergen }) => !suspects.includes(toAllergenId(allergen))),
  })
  const holdsSome = ({ foods, recipes, series }: Skill) => foods.length + recipes.length + series.length > 0

  return {
    ...current,
    activeSkills: current.activeSkills.map(rest).filter(holdsSome),
    previousSkill: current.previousSkill && rest(current.previousSkill),
    uncompletedRecipesFromCompletedSkills: current.uncompletedRecipesFromCompletedSkills?.filter(isFine),
  }
}

/** The same for the meals that are planned for the days to come. */
export function planWithoutSuspects(plan: HomeMealPlan, suspects?: readonly string[]): HomeMealPlan {
  const isSuspect = holdsSuspect(suspects)
  const rest = Object.entries(plan.recipes).map(
    ([day, { recipes }]) => [day, { recipes: recipes.filter((meal) => !isSuspect(meal)) }] as const,
  )
  return { ...plan, recipes: Object.fromEntries(rest) }
}
