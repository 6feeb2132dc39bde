/*
 * Spanish texts for searching for further meals to add to the plan. The figure of 400 meals is
 * written into the sentence, so it doesn't follow the database.
 */
import type { mealPlanExploreMoreMeals as english } from '../../en/tastara/mealPlanExploreMoreMeals'

export const mealPlanExploreMoreMeals: typeof english = {
  searchPlaceholder: 'Nombre de la comida',
  searchBanner: {
    title: '¿No encontraste lo que buscabas?',
    description: 'Usa el buscador para encontrar cualquiera de las más de 400 comidas de nuestra base de datos.',
  },
}
