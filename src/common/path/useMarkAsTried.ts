import { useRef } from 'react'
import { SAME_MEAL_MS } from '@/common/logging/sendMealLog'
import { useBadgeWatch } from '@/common/milestones'
import { incrementCustomUserAttribute } from '@/core/reports'
import { askNow, type CurrentSkills, stagesApi } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { type TranslationKey, translate } from '@/i18n'
import { CustomToast } from '@/ui'
import { celebrateSkill } from './celebrateSkill'

interface MealToMark {
  recipeId: string
  skillId: string
  /** How many foods it is made of. */
  foodsCount: number
  isFromCompletedSkill?: boolean
  /** What is told where there is no progress to tell of. */
  doneTx?: TranslationKey
  /** Then the service's own words stand. */
  showsMessage?: boolean
}

const { getCurrentSkills, markRecipeAsDoneV3 } = stagesApi.endpoints

export const foodsAdded = (ingredients: number): string =>
  translate(`tastara.markAsDoneToast.${ingredients === 1 ? 'singular' : 'plural'}`, { ingredients })

export const NOT_MARKED = 'Failed to mark recipe as done. Please try again later.'

export const tellThatNotMarked = () => CustomToast.show({ type: 'error', text1: 'Error', text2: NOT_MARKED })

async function hasEnded(babyId: string, skillId: string, before: CurrentSkills | undefined): Promise<boolean> {
  const isOpenIn = (skills: CurrentSkills) => skills.activeSkills.some((skill) => skill.skillId === skillId)
  if (!before || !isOpenIn(before)) return false
  const { data } = await store.dispatch(askNow(getCurrentSkills, { babyId }))
  return data !== undefined && !isOpenIn(data)
}

/**
 * Marks a meal of the path as tried, tells how far the skill is, and looks for badges and for a skill to celebrate: both
 * come later, and nothing waits for them. False when it is refused. A sheet says when it is open.
 */
export function useMarkAsTried(isOpen = true): (meal: MealToMark) => Promise<boolean> {
  const babyId = useAppSelector(selectActiveBabyId)
  const watchBadges = useBadgeWatch(babyId, isOpen)
  /** When each meal was first sent: a second try keeps its moment, so that the service can be asked for the first one. */
  const begun = useRef(new Map<string, string>())
  return async (meal) => {
    const { recipeId, skillId, foodsCount, showsMessage, doneTx = 'tastara.mealPlanWeek.markAsDoneSuccess' } = meal
    const before = getCurrentSkills.select({ babyId })(store.getState()).data
    const showBadges = watchBadges()
    const since = Date.now()
    const name = `${babyId}/${recipeId}`
    const first = begun.current.get(name)
    const isAgain = first !== undefined && since - Date.parse(first) < SAME_MEAL_MS
    const completedAt = isAgain ? first : new Date(since).toISOString()
    begun.current.set(name, completedAt)
    const { data } = await store.dispatch(markRecipeAsDoneV3.initiate({ babyId, skillId, recipeId, completedAt }))
    if (!data) {
      tellThatNotMarked()
      return false
    }
    showBadges()
    begun.current.delete(name)
    incrementCustomUserAttribute('Path_Foods_Tried', foodsCount)

    const { skillCompleted, recipesCompletedSkill, skillProgress } = data
    // An answer that got lost was found again among the logs, which know of no skill.
    const isFinished =
      skillCompleted === undefined ? await hasEnded(babyId, skillId, before) : skillCompleted && recipesCompletedSkill
    const progress =
      skillProgress &&
      `Progress: ${skillProgress.completedCount}/${skillProgress.totalCount} (${skillProgress.progress}%)`
    const otherwise = (showsMessage && data.message) || translate(doneTx)
    const tell = (praise?: string) =>
      CustomToast.show({ message: `${foodsAdded(foodsCount)} \n${praise ?? progress ?? otherwise}` })
    if (isFinished && before) void celebrateSkill({ babyId, meal, since, before, tell })
    else tell()
    return true
  }
}
