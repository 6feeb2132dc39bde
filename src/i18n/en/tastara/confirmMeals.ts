/**
 * Words the confirmation of the chosen meals and keeps two failures apart: no meals were found for
 * the foods, or creating the skill failed.
 */
export const confirmMeals = {
  continueDIFM: 'Continue to meal plan',
  noMeals: "Didn't find any meals for the selected foods. \nPlease try again with different foods.",
  notCreated: 'Failed to create skill. Please try again.',
  back: 'Change food selection',
}
