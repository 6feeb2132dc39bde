/**
 * Asks in English for the start day from which the week's meal plan is created, or lets the user
 * postpone it.
 */
export const chooseADay = {
  headerTitle: 'Meal Plan',
  title: 'Choose a day to start',
  description: "We'll use your start date to create your meal plan for the week.",
  createMealPlan: 'Create meal plan',
  doThisLater: 'Do this later',
}
