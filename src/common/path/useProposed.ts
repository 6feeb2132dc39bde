import { useMemo } from 'react'
import { useReactions } from '@/common/reactions/answer'
import { useMealContents } from '@/common/recipes/useMealContents'
import type { CurrentSkills, HomeMealPlan } from '@/core/rest'
import { mealHolds } from '@/model/allergens'
import { changedPlan, mealsOfPlan } from '@/model/path'
import { withoutAvoided } from './withoutAvoided'

function mealsOf(current?: CurrentSkills, plan?: HomeMealPlan) {
  const skills = [...(current?.activeSkills ?? []), ...(current?.previousSkill ? [current.previousSkill] : [])]
  return [
    ...skills.flatMap(({ recipes, series }) => [...recipes, ...series.flatMap((serie) => serie.recipes)]),
    ...(current?.uncompletedRecipesFromCompletedSkills ?? []),
    ...mealsOfPlan(plan),
  ]
}

/**
 * What may be proposed of the skills and the plan to the active baby. `contents` is for `MealsNotKnown`: a meal of which
 * nobody knows what is in it is left out, too, for a baby who avoids something.
 */
export function useProposed<Current extends CurrentSkills | undefined>(current: Current, plan?: HomeMealPlan) {
  const { avoided } = useReactions()
  const { fill, contents } = useMealContents(useMemo(() => mealsOf(current, plan), [current, plan]))
  const proposed = useMemo(() => current && withoutAvoided(current, avoided, fill), [current, avoided, fill])
  const planned = useMemo(
    () => plan && changedPlan(plan, (meals) => meals.map(fill).filter((meal) => !mealHolds(meal, avoided))),
    [plan, avoided, fill],
  )
  return { proposed, planned, contents }
}
