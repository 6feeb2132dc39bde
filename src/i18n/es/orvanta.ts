/*
 * Provides the Spanish texts for a guided route of meals: discarding a meal, finishing a route,
 * skipping the first one, and starting, pausing or resuming the introduction of an allergen. The
 * object is plain data whose shape comes from the English one, so a key added or renamed there has
 * to change here too before the code compiles. Several sentences are stored in pieces because part
 * of them is a link or is shown apart from the rest. Those pieces have to be read together when
 * any one of them is reworded.
 */
import type { orvanta as english } from '../en/orvanta'

/**
 * A chapter is called "ruta" here, hence the feminine COMPLETADA; another noun would need the
 * endings changed as well. In reportAllergenDisclaimer, description1Start, mildReaction and
 * description1End form one sentence, with the comma kept inside the middle piece. Some pieces,
 * such as description2End, begin with a space that is part of the text, so trimming them alters
 * the join. introducedCompleted.title puts {{allergen}} after a colon, which spares it an article
 * that would have to agree in gender. With days at 3, daysSeries gives "Serie de 3 días", while
 * day and days are bare words without a number.
 */
export const orvanta: typeof english = {
  noRecipesLeftToCompelte: 'No quedan recetas para completar la ruta.',
  loading: 'Cargando...',
  discard: {
    title: 'Hay muchas razones por las que un bebé rechaza un alimento.',
    subtitle:
      'A menudo, un bebé necesita conocer un alimento muchas veces antes de disfrutarlo. ¿Quieres descartar esta comida?',
    dontAskAgain: 'No volver a preguntar',
    discardCta: 'Sí, descartarla',
    keepCta: 'No, conservarla',
  },
  foods: 'alimentos',
  recentMeals: {
    title: 'Comidas más recientes',
    empty: 'Aún no hay comidas. Aquí aparecerán las que marques como hechas.',
  },
  suggestedFoods: 'Alimento del día',
  chapterCompleted: 'COMPLETADA',
  introductoryContent: {
    title: 'Lectura esencial',
    subtitle: 'Todo lo que necesitas para empezar con el pie derecho',
    check: 'Confirmo que leí este artículo y lo entiendo',
    cta: 'Ya leí este artículo',
  },
  carouselInstructions: { next: 'Siguiente comida', previous: 'Comida anterior', open: 'Abrir comida' },
  success: {
    title: '¡Felicidades!',
    subtitle: 'Has completado esta ruta con tu bebé.',
    nextChapter: { title: 'A continuación', cta: 'Ir a la siguiente ruta' },
    stayChapterCta: 'Quedarme en esta ruta',
    stats: { newFoodsTried: 'Alimentos nuevos probados', recipesDone: 'Comidas preparadas' },
  },
  skipFirstChapter: {
    babyAlreadyEating: {
      title: 'Preparémonos para empezar',
      subtitle: 'Primero, una pregunta rápida…',
      text: 'Tu bebé ya empezó a comer sólidos. ¿Quieres saltarte lo básico e ir directamente a la siguiente ruta?',
    },
    oldMealPlan: {
      title: '¡Te damos la bienvenida a la nueva experiencia Orvanta!',
      subtitle: '',
      text: 'Orvanta guía a tu bebé desde el primer bocado hasta los alérgenos comunes, comida a comida. ¿Quieres saltarte lo básico de la primera ruta?',
    },
    skipCta: 'Ir a la siguiente ruta',
    noSkipCta: 'Quedarme en la primera ruta',
  },
  reportAllergenDisclaimer: {
    title: 'Deja de ofrecer este alimento',
    description1Start: 'Si tu bebé tiene una',
    mildReaction: 'reacción leve,',
    description1End: 'deja de ofrecerle este alimento y habla con tu pediatra.',
    description2Start:
      'Si tiene varios síntomas leves a la vez o una reacción alérgica grave, llama de inmediato al servicio de emergencias y pide una ambulancia con epinefrina (adrenalina) autoinyectable.',
    severeReaction: 'Leer más',
    description2End: ' sobre las reacciones alérgicas graves.',
    cta: 'Detener la serie de este alérgeno',
    infoBox: {
      title: 'Alérgenos: lo básico',
      descriptionStart: 'Todo lo que necesitas saber sobre',
      descriptionLink: 'cómo ofrecer alérgenos',
      descriptionEnd: 'a tu bebé',
      cta: '¿Tu bebé tuvo una reacción?',
    },
  },
  tryAgainAllergenDisclaimer: {
    title: '¿Quieres retomar la introducción?',
    descriptionStart: 'Si tu pediatra confirmó que tu bebé puede volver a comer este alimento y ya no necesitas',
    substitutesLink: 'sustitutos de alérgenos,',
    descriptionEnd: ' puedes retomar la introducción aquí.',
    checkBoxText: 'Mi pediatra confirmó que es seguro volver a ofrecer este alérgeno.',
    ctaStart: 'Retomar la introducción',
  },
  introducedCompleted: {
    title: '¡Felicidades!\nYa introdujiste este alérgeno: {{allergen}}.',
    subtitle:
      'Sigue ofreciéndolo con regularidad para mantener la exposición. En tu ruta encontrarás más comidas con este alérgeno.',
    cta: 'Continuar',
  },
  introBottomSheet: { markAsDone: 'Marcar como hecha', skip: 'Omitir' },
  introduceLater: {
    title: '¿Quieres dejar esta introducción para más adelante?',
    description:
      'Introducir pronto los alérgenos comunes, y ofrecerlos a menudo, puede reducir el riesgo de alergias alimentarias. Si tu bebé se siente bien, normalmente no hace falta esperar.',
    readMore: 'Leer más sobre la introducción de alérgenos',
  },
  introduceNewAllergen: {
    title: 'Es momento de introducir un nuevo alérgeno',
    description:
      'Introduce este alérgeno con esta serie de {{days}} días y desbloquea más comidas para mantener la exposición.',
    inThisSerie: 'En esta serie:',
    day: 'día',
    days: 'días',
    ctaStart: 'Empezar la serie',
    ctaDecline: 'Introducir más adelante',
  },
  allergenIntroduccion: {
    title: 'Ahora estás introduciendo:',
    description: 'Empieza pronto y con poco. Al terminar, desbloquearás más comidas para mantener la exposición.',
    daysSeries: 'Serie de {{days}} días',
  },
}
