/*
 * Spanish texts for choosing foods beyond the recommended ones, mostly warnings shown before a
 * food is added. They cover foods that don't count towards the skill, foods without a meal, common
 * allergens and high-risk foods.
 */
import type { addFoodsExploreMore as english } from '../../en/tastara/addFoodsExploreMore'

/**
 * The allergen warning has two versions, each with its own title and two paragraphs: the Tastara
 * keys suggest waiting until after the first stage, and the Other keys concern an allergen not yet
 * tried. allergenAction1 goes ahead with the food and allergenAction2 picks another.
 * highRiskDescription offers no way to add the food, only to choose a different one.
 */
export const addFoodsExploreMore: typeof english = {
  warning: {
    title: 'Estos alimentos no cuentan en {{skillName}}',
    description:
      'Puedes ofrecerlos igualmente, pero para completar {{skillName}} tendrás que elegir alimentos del plan.',
  },
  searchBanner: {
    title: '¿No encontraste lo que buscabas?',
    description: 'Usa el buscador para encontrar cualquier alimento de nuestra base de datos.',
  },
  noMeals: 'Aún no hay comidas con este alimento',
  noMealsDescription:
    'No podemos añadirlo a tu plan porque todavía no tenemos una comida que lo incluya. Elige otro alimento.',
  allergenTastara: '¿Dejar este alérgeno para después?',
  allergenOtherFoods: 'Este alimento contiene un alérgeno común',
  allergenDescriptionTastara1:
    'En esta primera etapa, tu bebé aprende a comer con alimentos sencillos. Los alérgenos comunes vienen después, de uno en uno.',
  allergenDescriptionTastara2:
    'Si prefieres ofrecerlo ahora, empieza con una cantidad pequeña y observa si aparecen síntomas. Si tu bebé tiene eccema o alguna alergia alimentaria, habla antes con tu pediatra.',
  allergenDescriptionOther1:
    'Tu bebé aún no probó este alérgeno. Empieza con una cantidad pequeña y observa si aparecen síntomas.',
  allergenDescriptionOther2: 'Si tu bebé tiene eccema o alguna alergia alimentaria, habla antes con tu pediatra.',
  allergenAction1: 'Añadir este alimento',
  allergenAction2: 'Elegir otro alimento',
  highRisk: 'Este alimento es de alto riesgo',
  highRiskDescription:
    'No es seguro para bebés que están aprendiendo a comer, así que lo dejamos fuera de tu plan. Elige otro alimento.',
  reportedAllergen: 'Marcaste este alérgeno como posible alergia',
}
