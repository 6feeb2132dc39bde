import type { ContentOf } from '@/common/babies/useFoodContents'
import type { CurrentSkills, SkillFood } from '@/core/rest'
import { type BabyAllergies, foodHolds, type MealToJudge, mealHolds } from '@/model/allergens'

type Skill = CurrentSkills['activeSkills'][number]

/** Without what introduces an allergen that is avoided. */
export function withoutAvoidedSeries(skill: Skill, avoided: BabyAllergies): Skill {
  const series = skill.series.filter(({ allergen }) => !mealHolds({ allergens: [allergen] }, avoided))
  const left = skill.series.filter((serie) => !series.includes(serie)).flatMap(({ recipes }) => recipes)
  return {
    ...skill,
    recipes: skill.recipes.filter((meal) => left.every(({ sys }) => sys.id !== meal.sys.id)),
    series,
  }
}

/**
 * The skills without what is avoided: nothing invites to it. One that holds nothing else stays under way, or that which was
 * finished long ago would take its place.
 */
export function withoutAvoided(current: CurrentSkills, avoided: BabyAllergies, contentOf: ContentOf): CurrentSkills {
  if (avoided.size === 0) return current
  const isFine = (meal: MealToJudge) => !mealHolds(meal, avoided)

  // One whose page is still asked has to wait.
  const isFineFood = (food: SkillFood) => {
    const told = contentOf(food)
    return told !== undefined && !foodHolds(told, avoided)
  }

  const rest = (skill: Skill): Skill => {
    const { recipes, ...others } = withoutAvoidedSeries(skill, avoided)
    return { ...others, foods: skill.foods.filter(isFineFood), recipes: recipes.filter(isFine) }
  }

  return {
    ...current,
    activeSkills: current.activeSkills.map(rest),
    previousSkill: current.previousSkill && rest(current.previousSkill),
    uncompletedRecipesFromCompletedSkills: current.uncompletedRecipesFromCompletedSkills?.filter(isFine),
  }
}
