export const confirmMealsForShoppingList = {
  title: 'Shopping List',
  heading: 'Confirm meals',
  description: 'Select the meals you would like to add to your shopping list.',
  addToShoppingList: 'Add to shopping list ({{count}} meals)',
  addToShoppingListSuccess: '{{count}} foods were added to your shopping list',
}
