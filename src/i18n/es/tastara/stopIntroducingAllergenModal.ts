/*
 * Spanish text asking a parent to confirm before switching to another allergen partway through
 * introducing one.
 */
import type { stopIntroducingAllergenModal as english } from '../../en/tastara/stopIntroducingAllergenModal'

/**
 * The description gives the reason for asking, one allergen at a time, and says the current one
 * can be resumed later. action2 covers stopping because of a reaction.
 */
export const stopIntroducingAllergenModal: typeof english = {
  title: '¿Dejar de introducir este alérgeno?',
  description: 'Lo mejor es introducir un alérgeno a la vez. Si cambias ahora, podrás retomar este más adelante.',
  action1: 'Cambiar al nuevo alérgeno',
  action2: '¿Tu bebé tuvo una reacción?',
}
