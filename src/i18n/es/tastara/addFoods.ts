/*
 * Spanish wording for picking the foods that go into a plan: the goal at the top, the groups of
 * suggestions, the selection count and the offer to keep serving known allergens.
 */
import type { addFoods as english } from '../../en/tastara/addFoods'

/**
 * The goal texts put {{count}} after a colon, so one string serves 1 and 5 alike. The selection
 * count can't do that: oneFoodSelected has its 1 written in, and xFoodsSelected is for other
 * numbers. buildMyPlan reads as reviewing the meals, so follow its text rather than its key.
 */
export const addFoods: typeof english = {
  goal: {
    title: 'Objetivo',
    description: 'Alimentos para completar {{skillTitle}}: {{count}}',
    descriptionIntroducingAllergen:
      'Elige un alérgeno para introducir. Prepararemos una serie corta de comidas con él.',
    descriptionTastara: 'Alimentos para completar esta primera etapa: {{count}}',
  },
  recommendedForYou: 'Recomendados para ti',
  similarOptions: 'Opciones parecidas',
  newAllergens: 'Nuevos alérgenos',
  buildMyPlan: 'Revisar mis comidas',
  xFoodsSelected: '{{count}} alimentos seleccionados',
  oneFoodSelected: '1 alimento seleccionado',
  seeLess: 'Ver menos',
  seeMore: 'Ver más',
  exploreMore: 'Explorar más alimentos',
  exploreMoreAllergens: 'Explorar más alérgenos',
  allergensNotLoaded: 'No pudimos cargar los alérgenos para tu bebé.',
  notKnown: 'Todavía no sabemos si este alimento es seguro para tu bebé. Inténtalo de nuevo en un momento.',
  noResults: 'Aún no hay alimentos que mostrar',
  allergenRotation: {
    title: '¿Seguir ofreciendo alérgenos comunes?',
    description:
      'Cuando tu bebé ya conoce un alérgeno, la exposición regular ayuda a prevenir una alergia más adelante. Podemos incluirlo en tus comidas.',
    action1: 'Sí, incluirlo',
    action2: 'Esta vez no',
  },
}
