/*
 * Spanish explanations of the facts shown about a food, each a label ending in a colon with a
 * matching Desc text. The age text names the sections "Introducción" and "Cómo servir", so
 * renaming those headings in food.ts means changing it too.
 */
import type { foodInfoSheet as english } from '../en/foodInfoSheet'

export const foodInfoSheet: typeof english = {
  ageSuggestion: 'Edad:',
  ageSuggestionDesc:
    'Cuándo puedes ofrecerle este alimento a tu bebé. Encontrarás los detalles en Introducción y Cómo servir.',
  ironRich: 'Rico en hierro:',
  ironRichDesc:
    'Indica si el alimento es una buena fuente de hierro. Los alimentos ricos en hierro son importantes, pero recuerda que la variedad es clave para la salud y el bienestar de tu bebé.',
  commonAllergen: 'Alérgeno común:',
  commonAllergenDesc:
    'Reconocido como tal por la FAO y la OMS, o frecuente en bebés y niños pequeños de todo el mundo.',
}
