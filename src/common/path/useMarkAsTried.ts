import { useRef } from 'react'
import { SAME_MEAL_MS } from '@/common/logging/sendMealLog'
import { watchBadges } from '@/common/milestones'
import { mayHaveCausedReaction } from '@/common/reactions/open/useOpenReactions'
import { navigate, Routes } from '@/core/navigation'
import { incrementCustomUserAttribute } from '@/core/reports'
import { babiesApi, type CurrentSkills, stagesApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'

export interface MealToMark {
  recipeId: string
  skillId: string
  /** How many foods it is made of. */
  foodsCount: number
  isFromCompletedSkill?: boolean
  /** Where there is no progress to tell of, the service's own words stand. */
  showsMessage?: boolean
}

const { getCurrentSkills, markRecipeAsDoneV3 } = stagesApi.endpoints
const { getBaby } = babiesApi.endpoints

export const foodsAdded = (ingredients: number): string =>
  translate(`tastara.markAsDoneToast.${ingredients === 1 ? 'singular' : 'plural'}`, { ingredients })

export function tellThatNotMarked(): void {
  CustomToast.show({
    type: 'error',
    text1: 'Error',
    text2: 'Failed to mark recipe as done. Please try again later.',
  })
}

type Countable = { status: string; isFromSkill: boolean }
const countDone = (items: readonly Countable[]) =>
  items.filter(({ status, isFromSkill }) => status === 'completed' && isFromSkill).length

async function hasEnded(babyId: string, skillId: string, before: CurrentSkills | undefined): Promise<boolean> {
  const isOpenIn = (skills: CurrentSkills) => skills.activeSkills.some((skill) => skill.skillId === skillId)
  if (!before || !isOpenIn(before)) return false
  const anew = { forceRefetch: true, subscribe: false }
  const { data } = await store.dispatch(getCurrentSkills.initiate({ babyId }, anew))
  return data !== undefined && !isOpenIn(data)
}

/** The celebration of a skill that its last meal has finished, counted from how the skill stood before that meal. */
function celebrate({ skillId, foodsCount }: MealToMark, babyId: string, before: CurrentSkills): boolean {
  const { activeSkills, previousSkill, nextSkill } = before
  const finished = activeSkills.find((skill) => skill.skillId === skillId) ?? previousSkill ?? activeSkills[0]
  const { data } = getBaby.select(babyId)(store.getState())
  if (!finished || !nextSkill || !data) return false
  // Nobody knows an allergen that they may have reacted to.
  if (finished.isOnlyAllergen && finished.series.some(({ allergen }) => mayHaveCausedReaction(babyId, allergen))) {
    return false
  }
  navigate(Routes.V3OrvantaIntroducedCompleted, {
    previousSkill: finished,
    nextSkill,
    activeBaby: { data },
    calculatedFoodsCount: countDone(finished.foods) + Math.max(1, foodsCount),
    calculatedRecipesCount: countDone(finished.recipes) + 1,
    series: finished.series,
  })
  return true
}

/**
 * Marks a meal of the path as tried, tells how far the skill is, celebrates it when it is finished and looks for badges.
 * What became of it: "celebrated" has left the screen.
 */
export function useMarkAsTried(): (meal: MealToMark) => Promise<'refused' | 'tried' | 'celebrated'> {
  /** When each meal was first sent: a second try keeps its moment, so that the service can be asked for the first one. */
  const begun = useRef(new Map<string, string>())
  return async (meal) => {
    const { recipeId, skillId, foodsCount, isFromCompletedSkill, showsMessage } = meal
    const babyId = selectActiveBabyId(store.getState())
    const before = getCurrentSkills.select({ babyId })(store.getState()).data
    const showBadges = watchBadges(babyId)
    const name = `${babyId}/${recipeId}`
    const first = begun.current.get(name)
    const isAgain = first !== undefined && Date.now() - Date.parse(first) < SAME_MEAL_MS
    const completedAt = isAgain ? first : new Date().toISOString()
    begun.current.set(name, completedAt)
    const { data } = await store.dispatch(markRecipeAsDoneV3.initiate({ babyId, skillId, recipeId, completedAt }))
    if (!data?.success) {
      tellThatNotMarked()
      return 'refused'
    }
    showBadges()
    begun.current.delete(name)
    incrementCustomUserAttribute('Path_Foods_Tried', foodsCount)

    const { skillCompleted, recipesCompletedSkill, skillProgress } = data
    // An answer that got lost was found again among the logs, which know of no skill.
    const isFinished =
      skillCompleted === undefined ? await hasEnded(babyId, skillId, before) : skillCompleted && recipesCompletedSkill
    if (isFinished && before && !isFromCompletedSkill && celebrate(meal, babyId, before)) return 'celebrated'
    const progress =
      skillProgress &&
      `Progress: ${skillProgress.completedCount}/${skillProgress.totalCount} (${skillProgress.progress}%)`
    const otherwise = showsMessage ? data.message : translate('tastara.mealPlanWeek.markAsDoneSuccess')
    CustomToast.show({
      type: 'success',
      text1: foodsAdded(foodsCount),
      text2: isFinished ? 'Skill completed! 🎉' : (progress ?? otherwise),
    })
    return 'tried'
  }
}
