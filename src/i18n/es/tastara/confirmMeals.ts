export const confirmMeals = {
  continueDIFM: 'Continue to meal plan',
  noMeals: "Didn't find any meals for the selected foods. \nPlease try again with different foods.",
  back: 'Change food selection',
}
