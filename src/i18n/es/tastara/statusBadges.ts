export const statusBadges = {
  highRisk: 'Alto Riesgo',
  allergen: 'Alérgeno',
  'new': 'Nuevo',
  tried: 'Probado',
  babyAllergic: 'Alérgico',
}
