/*
 * Spanish button and result messages for acting on a week of the meal plan.
 */
import type { mealPlanWeek as english } from '../../en/tastara/mealPlanWeek'

/**
 * {{plural}} is a word ending used twice: 2 with "s" gives "2 alimentos añadidos", and 1 needs it
 * blank.
 */
export const mealPlanWeek: typeof english = {
  addToListButton: 'Añadir a la lista',
  addToShoppingListSuccess: '{{count}} alimento{{plural}} añadido{{plural}} a la lista de compras',
  addToShoppingListError: 'No pudimos añadir las comidas a la lista de compras. Inténtalo de nuevo.',
  deleteMealSuccess: 'Comida quitada del plan',
  deleteMealError: 'No pudimos quitar la comida del plan. Inténtalo de nuevo.',
  markAsDoneSuccess: 'Receta añadida a Mi progreso.',
}
