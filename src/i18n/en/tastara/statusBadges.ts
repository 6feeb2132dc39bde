/**
 * Short labels for food badges; suspected reads "Reaction", distinct from babyAllergic.
 */
export const statusBadges = {
  highRisk: 'High Risk',
  allergen: 'Allergen',
  new: 'New',
  tried: 'Tried',
  babyAllergic: 'Allergic',
  suspected: 'Reaction',
}
