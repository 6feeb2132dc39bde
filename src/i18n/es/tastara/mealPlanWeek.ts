export const mealPlanWeek = {
  addToListButton: 'Add to List',
  addToShoppingListSuccess: '{{count}} food{{plural}} added to shopping list',
  addToShoppingListError: 'Failed to add meals to shopping list. Please try again.',
  deleteMealSuccess: 'Meal deleted successfully from meal plan',
  deleteMealError: 'Failed to delete meal from meal plan. Please try again.',
  markAsDoneSuccess: 'Recipe added to My Progress.',
}
