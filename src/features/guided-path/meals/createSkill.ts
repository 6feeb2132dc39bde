import { endChoice, selectChoice, selectMeals } from '@/common/stages'
import { BRAZE_EVENTS, logCustomEvent, POSTHOG_EVENTS, setCustomUserAttribute, trackPostHog } from '@/core/reports'
import { stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { ErrorHandler } from '@/ui'

interface SkillToCreate {
  babyId: string
  skillId: string
  /** Absent until it is known. */
  title: string | undefined
}

/** Makes the chosen foods and their meals the baby's next skill, or adds them to one that is under way. False, and told, when it failed. */
export async function createSkill({ babyId, skillId, title }: SkillToCreate): Promise<boolean> {
  const state = store.getState()
  const { selectedFoods, selectedAllergenFoods } = selectChoice(state)
  const meals = selectMeals(state)
  const fail = (text: 'nothingToCreate' | 'notCreated', error?: unknown) => {
    ErrorHandler({
      text1: translate('tastara.confirmMeals.error'),
      text2: translate(`tastara.confirmMeals.${text}`),
      error,
    })
    return false
  }
  if (!babyId || selectedFoods.length + selectedAllergenFoods.length === 0) return fail('nothingToCreate')

  setCustomUserAttribute('Current_Path', title ?? '')
  logCustomEvent(BRAZE_EVENTS.TA_Path_Started, { path: title })
  logCustomEvent(BRAZE_EVENTS.TA_Started_Build_Plan, { path: title })
  trackPostHog(POSTHOG_EVENTS.taPathStarted, {
    skillId,
    skillTitle: title ?? '',
    foods: selectedFoods.map((food) => food.title),
    meals: meals.map((meal) => meal.title),
  })

  const request = stagesApi.endpoints.createSkill.initiate({
    babyId,
    skillId,
    recipes: meals.map(({ sys }) => ({ id: sys.id, isFromSkill: true })),
    foods: selectedFoods.map(({ sys, isFromSkill = false }) => ({ id: sys.id, isFromSkill })),
    series: [],
    seriesId: selectedAllergenFoods[0]?.serieId,
  })
  const { data, error } = await store.dispatch(request)
  if (!data?.success) {
    // A reaction reported on another phone may stand in the way: what is on offer then changes below this page.
    store.dispatch(stagesApi.util.invalidateTags([{ type: 'StagesFoods', id: babyId }]))
    return fail('notCreated', error)
  }
  trackPostHog(POSTHOG_EVENTS.mealPlanConfirmed)
  store.dispatch(endChoice())
  return true
}
