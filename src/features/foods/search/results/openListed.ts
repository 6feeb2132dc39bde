/*
 * Reports the view under the food's title, then opens the details inside the food route with the
 * food's fields as params.
 */
import { navigate, Routes } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import type { PickedFood } from '@/model/foods'

/** Opens a food from its card. */
export function openListed(food: PickedFood) {
  logCustomEvent(BRAZE_EVENTS.IngredientViewed, { ingredient: food.title })
  navigate(Routes.food, { screen: Routes.foodDetails, params: { ...food } })
}
