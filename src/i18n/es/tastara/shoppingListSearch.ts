export const shoppingListSearch = {
  title: 'Add foods',
  searchPlaceholder: 'Search Food or Meal',
  recommendedForYou: 'Recommended for You',
  customFood: { placeholder: 'Write the name of the new food', buttonText: 'Write the name of the new food' },
}
