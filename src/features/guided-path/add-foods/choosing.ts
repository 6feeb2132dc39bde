import {
  clearSelectedAllergenFoods,
  selectSelectedFoods,
  setDisplayedAllergenFood,
  setSelectedAllergenFoods,
  setSelectedFoods,
} from '@/common/skill-choice'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { type SkillFoodOption, stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { chosen } from '@/model/path'

const isNot =
  (food: SkillFoodOption) =>
  ({ sys }: SkillFoodOption): boolean =>
    sys.id !== food.sys.id

/** A food is chosen once, however often it is pressed. */
export function addFood(food: SkillFoodOption): void {
  store.dispatch(setSelectedFoods([...selectSelectedFoods(store.getState()).filter(isNot(food)), chosen(food)]))
}

/** Takes a food out of the choice, or the series that it would begin. */
export function removeFood(food: SkillFoodOption): void {
  store.dispatch(
    food.serieId
      ? clearSelectedAllergenFoods()
      : setSelectedFoods(selectSelectedFoods(store.getState()).filter(isNot(food))),
  )
}

/** One allergen at a time: its food takes the place of any other. */
export function chooseAllergen(food: SkillFoodOption): void {
  store.dispatch(setSelectedAllergenFoods([chosen(food)]))
  store.dispatch(setDisplayedAllergenFood(chosen(food)))
}

type Reaction = { babyId: string; skillId: string; food: SkillFoodOption; allergen: string | undefined }

/** Reports a reaction to the food of a series, which goes at once, whatever the service answers. False when it is not saved. */
export async function reportSerie({ babyId, skillId, food, allergen }: Reaction): Promise<boolean> {
  const { reportAllergenV3 } = stagesApi.endpoints
  removeFood(food)
  const serie = { babyId, skillId, serieId: food.serieId ?? '', allergen }
  const { error } = await store.dispatch(reportAllergenV3.initiate(serie))
  if (error) return false
  logCustomEvent(BRAZE_EVENTS.TA_Allergic_Reaction, { allergen: food.title })
  return true
}
