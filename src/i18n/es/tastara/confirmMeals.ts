/*
 * Spanish texts for confirming the meals found for the selected foods, including the cases where
 * none match or saving fails.
 */
import type { confirmMeals as english } from '../../en/tastara/confirmMeals'

export const confirmMeals: typeof english = {
  continueDIFM: 'Continuar al plan de comidas',
  noMeals: 'No encontramos comidas con los alimentos seleccionados. \nInténtalo de nuevo con otros alimentos.',
  notCreated: 'No pudimos guardar tus comidas. Inténtalo de nuevo.',
  back: 'Cambiar los alimentos',
}
