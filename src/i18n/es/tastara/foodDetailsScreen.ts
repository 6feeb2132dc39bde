/*
 * Spanish texts for the page of a single food: its log entries, an explanation of the facts listed
 * about it, and the messages for adding it to or removing it from favorites.
 */
import type { foodDetailsScreen as english } from '../../en/tastara/foodDetailsScreen'

/**
 * In foodInfo.content, each numbered title belongs to the description with the same ordinal, so
 * move or reword them as a pair. firstDescription mentions Introducción and Cómo servir by name,
 * which ties it to those headings. Each favorites message has its own action label beside it.
 */
export const foodDetailsScreen: typeof english = {
  foodLogs: {
    title: 'Diario de alimentos',
    selectLogs: 'Seleccionar alimentos',
    editLog: {
      notes: '¿Cómo respondió tu bebé?',
      addNotesExample: 'Escribe una nota (p. ej., comió un poco, lo escupió, tuvo arcadas)',
      // In English to everybody.
      saveSuccess: 'Changes saved',
      saveSuccessAction: 'Go to Tracker',
    },
  },
  foodInfo: {
    title: 'Información general del alimento',
    content: {
      firstTitle: 'Edad',
      firstDescription:
        'Cuándo puedes ofrecerle este alimento a tu bebé. Encontrarás los detalles en Introducción y Cómo servir.',
      secondTitle: 'Alérgeno común',
      secondDescription:
        'Reconocido como tal por la FAO y la OMS, o frecuente en bebés y niños pequeños de todo el mundo.',
      thirdTitle: 'Rico en hierro',
      thirdDescription:
        'Indica si el alimento es una buena fuente de hierro. Los alimentos ricos en hierro son importantes, pero recuerda que la variedad es clave para la salud y el bienestar de tu bebé.',
    },
  },
  favoriteToast: 'Se añadió a Favoritos',
  favoriteToastAction: 'Ir a Favoritos',
  // In English to everybody.
  unfavoriteToast: 'Removed from Favorites',
  unfavoriteToastAction: 'Undo',
}
