/*
 * Filters the current skills and the meal plan by the suspected allergens and returns new objects,
 * leaving those passed in as they were.
 */
import type { CurrentSkills, HomeMealPlan } from '@/core/rest'
import { allergiesOf, calculateIsBabyAllergic, isMarkedAllergic, toAllergenId } from '@/model/allergens'

type Skill = CurrentSkills['activeSkills'][number]
type Contents = { allergens?: readonly string[] | null }

/**
 * What Today proposes, without the allergens that may have caused a reaction: nothing invites to them until the parent
 * has said how to go on.
 */
export function withoutSuspects(
  current: CurrentSkills,
  plan: HomeMealPlan | undefined,
  suspects: readonly string[],
): { current: CurrentSkills; plan: HomeMealPlan | undefined } {
  // Without suspects the same objects go back, so their identity doesn't change.
  if (suspects.length === 0) return { current, plan }
  const avoided = allergiesOf(suspects)
  // Missing allergens are judged as an empty list.
  const isFine = ({ allergens }: Contents) => !calculateIsBabyAllergic(allergens ?? [], avoided)

  // Foods are judged by title and allergens, recipes by allergens alone, and a series by its
  // allergen's id, so `suspects` must hold ids as `toAllergenId` gives them.
  const rest = (skill: Skill): Skill => ({
    ...skill,
    foods: skill.foods.filter(
      ({ title, allergens }) => !isMarkedAllergic({ title, attributes: { allergens } }, avoided),
    ),
    recipes: skill.recipes.filter(isFine),
    series: skill.series.filter(({ allergen }) => !suspects.includes(toAllergenId(allergen))),
  })
  const holdsSome = ({ foods, recipes, series }: Skill) => foods.length + recipes.length + series.length > 0

  // An active skill left empty disappears, but the previous skill stays even when emptied. Days of
  // the plan also stay, with an empty list if need be.
  return {
    current: {
      ...current,
      activeSkills: current.activeSkills.map(rest).filter(holdsSome),
      previousSkill: current.previousSkill && rest(current.previousSkill),
      uncompletedRecipesFromCompletedSkills: current.uncompletedRecipesFromCompletedSkills?.filter(isFine),
    },
    plan: plan && {
      ...plan,
      recipes: Object.fromEntries(
        Object.entries(plan.recipes).map(([day, { recipes }]) => [day, { recipes: recipes.filter(isFine) }]),
      ),
    },
  }
}
