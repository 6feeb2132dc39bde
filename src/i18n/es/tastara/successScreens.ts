/*
 * Spanish labels for the screens that celebrate a finished stage.
 */
import type { successScreens as english } from '../../en/tastara/successScreens'

/**
 * continueToNextStage ends in a colon and a space because the next stage's name follows it.
 */
export const successScreens: typeof english = {
  continueToNextStage: 'Continuar a : ',
  mealsCooked: 'Comidas preparadas',
  foodsTried: 'Alimentos probados',
}
