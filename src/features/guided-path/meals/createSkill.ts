import { endChoice, selectFoodsOfMeals } from '@/common/stages'
import { BRAZE_EVENTS, logCustomEvent, POSTHOG_EVENTS, setCustomUserAttribute, trackPostHog } from '@/core/reports'
import { type MealsRecipe, stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { ErrorHandler } from '@/ui'

interface SkillToCreate {
  babyId: string
  skillId: string
  /** Absent until it is known. */
  title: string | undefined
  meals: readonly MealsRecipe[]
}

/** Makes meals and the foods that they are made of the baby's next skill, or adds them to one that is under way. Answers whether it is stored. */
export async function createSkill({ babyId, skillId, title, meals }: SkillToCreate): Promise<boolean> {
  const state = store.getState()
  const { selectedFoods, selectedAllergenFoods } = selectFoodsOfMeals(state)
  if (!babyId || selectedFoods.length + selectedAllergenFoods.length === 0) return false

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
    ErrorHandler({ error, hideAlert: true })
    return false
  }
  trackPostHog(POSTHOG_EVENTS.mealPlanConfirmed)
  const { chosenFor } = store.getState().stages
  // By now the parent may be choosing for another one.
  if (chosenFor?.babyId === babyId && chosenFor.skillId === skillId) store.dispatch(endChoice())
  return true
}
