/**
 * Success screen labels; the stage name goes straight after "Continue to : ".
 */
export const successScreens = {
  continueToNextStage: 'Continue to : ',
  mealsCooked: 'Meals cooked',
  foodsTried: 'Foods tried',
}
