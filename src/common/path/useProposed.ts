import { useMemo } from 'react'
import { useFoodContents } from '@/common/babies/useFoodContents'
import { useReactions } from '@/common/reactions/answer'
import { type Fill, useMealContents } from '@/common/recipes/useMealContents'
import type { CurrentSkills, HomeMealPlan } from '@/core/rest'
import { mealHolds } from '@/model/allergens'
import { changedPlan, mealsOfPlan } from '@/model/path'
import { withoutAvoided } from './withoutAvoided'

type Skill = CurrentSkills['activeSkills'][number]

const mealsOf = ({ recipes, series }: Skill) => [...recipes, ...series.flatMap((serie) => serie.recipes)]

const mealsIn = ({ activeSkills, previousSkill, uncompletedRecipesFromCompletedSkills }: CurrentSkills) => [
  ...activeSkills.flatMap(mealsOf),
  ...(previousSkill ? mealsOf(previousSkill) : []),
  ...(uncompletedRecipesFromCompletedSkills ?? []),
]

function filled(current: CurrentSkills, fill: Fill): CurrentSkills {
  const inSkill = (skill: Skill): Skill => ({
    ...skill,
    recipes: skill.recipes.map(fill),
    series: skill.series.map((serie) => ({ ...serie, recipes: serie.recipes.map(fill) })),
  })
  return {
    ...current,
    activeSkills: current.activeSkills.map(inSkill),
    previousSkill: current.previousSkill && inSkill(current.previousSkill),
    uncompletedRecipesFromCompletedSkills: current.uncompletedRecipesFromCompletedSkills?.map(fill),
  }
}

/**
 * What may be proposed of the skills and the plan to the active baby. `contents` is for `MealsNotKnown`: a meal of which
 * nobody knows what is in it is left out, too, for a baby who avoids something. `told` are the skills with all meals.
 */
export function useProposed<Current extends CurrentSkills | undefined>(current: Current, plan?: HomeMealPlan) {
  const { avoided } = useReactions()
  const { fill, contents } = useMealContents(
    useMemo(() => [...(current ? mealsIn(current) : []), ...mealsOfPlan(plan)], [current, plan]),
  )
  const told = useMemo(() => (current && avoided.size > 0 ? filled(current, fill) : current), [current, avoided, fill])
  const contentOf = useFoodContents()
  const proposed = useMemo(
    (): Current | CurrentSkills => (told ? withoutAvoided(told, avoided, contentOf) : told),
    [told, avoided, contentOf],
  )
  const planned = useMemo(
    () => plan && changedPlan(plan, (meals) => meals.map(fill).filter((meal) => !mealHolds(meal, avoided))),
    [plan, avoided, fill],
  )
  return { told, proposed, planned, contents, avoided }
}
