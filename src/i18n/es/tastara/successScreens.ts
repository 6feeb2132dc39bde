export const successScreens = {
  continueToNextStage: 'Continuar a : ',
  mealsCooked: 'Meals cooked',
  foodsTried: 'Foods tried',
}
