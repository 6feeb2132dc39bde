export const confirmMeals = {
  continueDIFM: 'Continue to meal plan',
  noMeals: "Didn't find any meals for the selected foods. \nPlease try again with different foods.",
  error: 'Error',
  nothingToCreate: 'Missing required data to create skill',
  notCreated: 'Failed to create skill. Please try again.',
  back: 'Change food selection',
}
