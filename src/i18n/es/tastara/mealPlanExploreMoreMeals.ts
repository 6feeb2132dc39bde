export const mealPlanExploreMoreMeals = {
  searchPlaceholder: 'Meal name',
  searchBanner: {
    title: "Didn't find what you wanted?",
    description: 'Use the search bar to lookup any meal from our 400+ meal database.',
  },
}
