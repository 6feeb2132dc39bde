/**
 * Supplies the English text for finding a food, adding one by hand and suggesting one that is
 * absent. The track message leads into the suggestion form, whose input, button and thank-you
 * texts follow the same flow. notSearched speaks of foods "from before", so it is only true while
 * an earlier list stays on screen after a failed search.
 */
export const search = {
  track: "It looks like we don't have what you are looking for, so sorry! Submit your request below.",
  search: 'Search',
  notSearched: "We couldn't search just now. These are the foods from before.",
  searchPlaceholder: 'Food name',
  customFoodPlaceholder: 'Add the name of the new food',
  addOtherFood: 'Add other food',
  customMealPlaceholder: 'Add the name of the new meal',
  addOtherMeal: 'Add other meal',
  addOtherAllergen: 'Add other allergen',
  suggestionPlaceholder: "Enter a food, dish or resource you'd like to see added.",
  submitSuggestion: 'Send Suggestion',
  suggestionSubmitted: "Thank you! We've received your suggestion.",
}
