/*
 * Spanish text for reporting a reaction to an allergen in a recipe: asking about it, offering to
 * take the food out of the plan, and telling the parent how the report went.
 */
import type { recipesDisplayAllergenSeriesActions as english } from '../../en/tastara/recipesDisplayAllergenSeriesActions'

/**
 * The food names go between description1Start and description1End, with "and" joining them, so two
 * foods read "podemos quitar A y B de tu plan". The spaces at the edges of these pieces are part
 * of the sentence. judgeFirst tells the parent that nothing has changed until they say whether the
 * reaction may be an allergy, whereas notReported is for a save that failed and can be tried
 * again.
 */
export const recipesDisplayAllergenSeriesActions: typeof english = {
  babyHadAReaction: '¿Tu bebé tuvo una reacción?',
  aboutReaction: 'Síntomas de alergia',
  bottomsheet: {
    title: 'Deja de ofrecerlo y habla con tu pediatra',
    description1Start: 'Por ahora, podemos quitar ',
    description1End:
      ' de tu plan mientras hablas con tu pediatra. También puedes usar tu diario para anotar lo que quieras contarle.',
    cancel: 'Cancelar',
    and: ' y ',
  },
  anyNut: 'Pudo ser cualquiera de estos frutos secos. Tu pediatra puede ayudarte a averiguar cuál fue.',
  reported: 'Marcado como posible alergia: {{allergens}}',
  newReaction: 'Nueva reacción a: {{allergens}}',
  notReported: 'No pudimos guardar la reacción. Inténtalo de nuevo.',
  judgeFirst: 'Todo sigue como estaba. Di primero si la reacción puede ser una alergia.',
}
