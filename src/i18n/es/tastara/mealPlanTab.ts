/*
 * Spanish title and instructions for the weekly meal plan.
 */
import type { mealPlanTab as english } from '../../en/tastara/mealPlanTab'

/**
 * text2 and text3 describe the controls themselves: the + to add, the X to remove, swiping left
 * and the arrows. They have to change whenever those controls do.
 */
export const mealPlanTab: typeof english = {
  title: 'Plan de comidas',
  infoBottomSheet: {
    title: 'Organiza tu plan de comidas',
    text1: '¡Aquí puedes planificar las comidas de la semana!',
    text2:
      'Para añadir una comida, toca el + junto a cualquier día de la semana. Para quitarla, toca la X en la receta. Si hay más de una comida en un mismo día, desliza hacia la izquierda para verlas todas.',
    text3: 'Para planificar con anticipación, usa las flechas de la parte superior y cambia de semana.',
  },
}
