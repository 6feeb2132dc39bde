/*
 * Spanish prompts for choosing the day from which the week's meal plan is built, or putting that
 * off.
 */
import type { chooseADay as english } from '../../en/tastara/chooseADay'

export const chooseADay: typeof english = {
  headerTitle: 'Plan de comidas',
  title: 'Elige un día para empezar',
  description: 'A partir de ese día crearemos tu plan de comidas para la semana.',
  createMealPlan: 'Crear plan de comidas',
  doThisLater: 'Hacerlo más tarde',
}
