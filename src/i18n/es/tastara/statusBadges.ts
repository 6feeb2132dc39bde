/*
 * Short Spanish labels that mark a food's status for the baby.
 */
import type { statusBadges as english } from '../../en/tastara/statusBadges'

/**
 * babyAllergic and suspected stay separate: the first states an allergy, the second just says
 * there was a reaction.
 */
export const statusBadges: typeof english = {
  highRisk: 'Alto Riesgo',
  allergen: 'Alérgeno',
  new: 'Nuevo',
  tried: 'Probado',
  babyAllergic: 'Alérgico',
  suspected: 'Reacción',
}
