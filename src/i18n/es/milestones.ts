/*
 * Spanish texts for counting foods, allergens and food types tried, and for the pop-up that
 * celebrates them. Labels and descriptions come in singular and plural.
 */
import type { milestones as english } from '../en/milestones'

/**
 * The Single texts say "first" and hold no {{count}}, so they fit a count of 1; the Plural ones
 * need both {{name}} and {{count}}, and 3 foods gives "ya probó 3 alimentos". Keys must be used
 * exactly as spelled here, including modalAlleregenDescriptionPlural.
 */
export const milestones: typeof english = {
  allergens: 'Alérgenos',
  foods: 'Alimentos',
  foodType: 'Tipo de alimento',
  allergenTried: 'Alérgeno probado',
  allergensTried: 'Alérgenos probados',
  foodTried: 'Alimento probado',
  foodsTried: 'Alimentos probados',
  foodTypeTried: 'Tipo de alimento probado',
  foodTypesTried: 'Tipos de alimentos probados',
  modalTitle: '¡Sigue así!',
  modalFoodDescriptionSingle:
    '{{name}} ya probó su primer alimento. ¿Por qué parar ahí? Explora la base de datos y descubre más.',
  modalFoodDescriptionPlural:
    '{{name}} ya probó {{count}} alimentos. ¿Por qué parar ahí? Explora la base de datos y descubre más.',
  modalAllergenDescriptionSingle: '{{name}} ya probó su primer alérgeno. Vuelve a ofrecerlo en las próximas 24 horas.',
  modalAlleregenDescriptionPlural:
    '{{name}} ya probó {{count}} alérgenos. Vuelve a ofrecer el último en las próximas 24 horas.',
  modalTypeDescriptionSingle:
    '{{name}} ya probó su primer tipo de alimento. ¿Por qué parar ahí? Explora la base de datos y descubre más.',
  modalTypeDescriptionPlural:
    '{{name}} ya probó {{count}} tipos de alimentos. ¿Por qué parar ahí? Explora la base de datos y descubre más.',
}
