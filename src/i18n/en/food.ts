/**
 * English headings for the sections about a food, and the text for sharing a tip; `recipes` reads
 * "Meals" on screen.
 */
export const food = {
  introduction: 'Introduction',
  nutritionTips: 'Nutrition',
  howToServe: 'How to Serve',
  choking: 'Choking',
  allergens: 'Allergens',
  videos: 'Videos',
  recipes: 'Meals',
  faq: 'FAQ',
  tips: 'Tips',
  mealsIdeas: 'Meal Ideas With This Ingredient',
  shareTip: 'Check out this food tip I found on starting solids for babies!',
}
