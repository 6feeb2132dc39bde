/*
 * Spanish texts for reviewing a proposed meal plan and confirming it or leaving it for later, with
 * a tip to serve one meal a day.
 */
import type { mealPlanNonTab as english } from '../../en/tastara/mealPlanNonTab'

export const mealPlanNonTab: typeof english = {
  headerTitle: 'Plan de comidas',
  titleDIFM: 'Confirma tu plan de comidas',
  descriptionDIFM: '¡Puedes añadir, quitar o cambiar comidas para hacerlo tuyo!',
  tipTastara: { title: 'Consejo', description: 'En esta ruta, ofrece una comida al día.' },
  confirmMealPlan: 'Confirmar plan de comidas',
  doThisLater: 'Hacerlo más tarde',
}
