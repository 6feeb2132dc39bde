/**
 * Words the screen on which a proposed meal plan is adjusted and then confirmed or put off. The
 * tip sets the pace at one meal a day.
 */
export const mealPlanNonTab = {
  headerTitle: 'Meal Plan',
  titleDIFM: 'Confirm your meal plan',
  descriptionDIFM: 'You can add, remove, or swap meals to make it your own!',
  tipTastara: { title: 'Tip', description: 'Serve one meal a day in this path.' },
  confirmMealPlan: 'Confirm meal plan',
  doThisLater: 'Do this later',
}
