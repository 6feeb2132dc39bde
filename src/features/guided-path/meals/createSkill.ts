import { reactionsBeforeSending } from '@/common/reactions/beforeSending'
import { tellLeftOut } from '@/common/reactions/LeftOut'
import { endChoice, selectMade } from '@/common/skill-choice'
import { BRAZE_EVENTS, logCustomEvent, POSTHOG_EVENTS, setCustomUserAttribute, trackPostHog } from '@/core/reports'
import { stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { holdsAllergen, leftOfMade } from '@/model/path'
import { ErrorHandler } from '@/ui'

interface SkillToCreate {
  babyId: string
  skillId: string
  /** Absent until it is known. */
  title: string | undefined
}

/**
 * Makes meals and the foods that they are made of the baby's next skill, or adds them to one that is under way, without
 * what the baby reacts to by now. False when it should be tried again: where nothing is left, nothing is created.
 */
export async function createSkill({ babyId, skillId, title }: SkillToCreate): Promise<boolean> {
  const made = selectMade(store.getState())
  const { reactions, isCertain } = await reactionsBeforeSending(babyId, holdsAllergen(made))
  if (!isCertain) return false
  const { foods, series, meals, leftOut } = leftOfMade(made, reactions)
  if (meals.length === 0) {
    tellLeftOut(leftOut)
    return true
  }

  setCustomUserAttribute('Current_Path', title ?? '')
  logCustomEvent(BRAZE_EVENTS.TA_Path_Started, { path: title })
  logCustomEvent(BRAZE_EVENTS.TA_Started_Build_Plan, { path: title })
  trackPostHog(POSTHOG_EVENTS.taPathStarted, {
    skillId,
    skillTitle: title ?? '',
    foods: foods.map((food) => food.title),
    meals: meals.map((meal) => meal.title),
  })

  const request = stagesApi.endpoints.createSkill.initiate({
    babyId,
    skillId,
    recipes: meals.map(({ sys }) => ({ id: sys.id, isFromSkill: true })),
    foods: foods.map(({ sys, isFromSkill = false }) => ({ id: sys.id, isFromSkill })),
    series: [],
    seriesId: series[0]?.serieId,
  })
  const { error } = await store.dispatch(request)
  if (error) {
    // A reaction reported on another phone may stand in the way: what is on offer then changes below this page.
    store.dispatch(stagesApi.util.invalidateTags([{ type: 'StagesFoods', id: babyId }]))
    ErrorHandler({ error, hideAlert: true })
    return false
  }
  tellLeftOut(leftOut)
  trackPostHog(POSTHOG_EVENTS.mealPlanConfirmed)
  const { chosenFor } = store.getState().stages
  // By now the parent may be choosing for another one.
  if (chosenFor?.babyId === babyId && chosenFor.skillId === skillId) store.dispatch(endChoice())
  return true
}
