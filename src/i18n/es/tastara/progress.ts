/*
 * Spanish wording for a parent's progress pages: a summary of totals, the badges earned, the
 * stages of the learning path, and lists of foods, meals and allergens tried so far. The lists
 * have their own text for when nothing has been recorded yet. Removing a food has separate
 * confirmation texts for common allergens and for other foods.
 */
import type { progress as english } from '../../en/tastara/progress'

/**
 * Summary labels come in plural and singular pairs and contain no number, so the count is shown
 * beside them and decides which one fits: 1 goes with "Alimento probado", 4 with "Alimentos
 * probados". deleteOwnFoods has to warn clearly, because one card stands for all the foods the
 * parent typed in, and removing it erases all their records. The allergen sheet also asks about a
 * reaction, since taking a food off the list because it was never introduced is a different matter
 * from stopping it after symptoms.
 */
export const progress: typeof english = {
  title: 'Mi progreso',
  myProgressSection: {
    title: 'Mi resumen',
    foodsTriedLabel: 'Alimentos probados',
    foodTriedLabel: 'Alimento probado',
    mealsPreparedLabel: 'Comidas probadas',
    mealPreparedLabel: 'Comida probada',
    badgesUnlockedLabel: 'Insignias obtenidas',
    badgeUnlockedLabel: 'Insignia obtenida',
    allergensIntroducedLabel: 'Alérgenos introducidos',
    allergenIntroducedLabel: 'Alérgeno introducido',
  },
  myAchievementsSection: {
    title: 'Mis logros',
    viewAllLabel: 'Ver todos',
    emptyStateText: 'Aún no tienes insignias. ¿Por qué no empezar hoy mismo?',
  },
  myPathSection: {
    title: 'Mi progreso',
    description:
      'Empieza con Tastara y sigue con la introducción de alérgenos. Después, elige una habilidad 1.0 para practicar con tu bebé. Cuando veas que ya puede con más, pasa a las habilidades 2.0.',
    completedLabel: 'completado',
    completedStageCta: 'Ir a la ruta',
    inProgressStageCta: 'Continuar',
    notStartedStageCta: 'Empezar ahora',
    confirmBackToHomeBottomSheet: { ctaLabel1: 'No volver a mostrar este mensaje' },
  },
  foodsTriedScreen: {
    title: 'Alimentos probados',
    emptyStateText: 'Aún no hay alimentos probados',
    deleteOwnFoods:
      'Esta tarjeta reúne todos los alimentos que escribiste. Si la quitas, se borran todos sus registros.',
    deleteNonAllergenFoodBottomSheet: {
      title: '¿Quieres quitar este alimento?',
      description:
        'Este alimento se añadió cuando lo registraste o cuando registraste una comida que lo incluía. Puedes quitarlo de tu lista si tu bebé no lo probó.',
      cancelCta: 'Volver',
    },
    deleteAllergenFoodBottomSheet: {
      title: '¿Quieres quitar este alimento?',
      description:
        'Este alimento es un alérgeno común y se añadió cuando lo registraste o cuando registraste una comida que lo incluía. Puedes quitarlo de tu lista si no lo introdujiste.',
      acceptCta: 'Quitar alimento',
      cancelCta: 'Cancelar',
      hadReaction: '¿Tu bebé tuvo una reacción?',
    },
  },
  mealsCookedScreen: { title: 'Comidas probadas', emptyStateText: 'Aún no hay comidas probadas' },
  allergensIntroducedScreen: { emptyStateText: 'Aún no hay alérgenos introducidos' },
}
