/*
 * Spanish text for a three-step check of a baby's history with common allergens: which ones were
 * tried, which ones cause worry, and which were eaten at least three times lately. Depending on
 * the answers, one sheet advises a pause and a talk with the paediatrician, and another reports
 * that the food seems well tolerated.
 */
import type { skillAllergensScreen as english } from '../../en/tastara/skillAllergensScreen'

/**
 * step2, step2LinkText and step2Suffix form one question with the link in the middle, and they
 * have no spaces at their edges, so spacing has to come from where they are joined. One allergen
 * and several need different texts, because "este alérgeno" and "volver a probarlo" change with
 * the number; ctaMultiple also names the foods. The tolerance sheet keeps warningText beside the
 * good news, since a food that went well three times can still cause a reaction later.
 */
export const skillAllergensScreen: typeof english = {
  stepTitles: {
    step1: '¿Qué alérgenos comunes ya probó {{babyName}}?',
    step2: '¿Te preocupa que tu bebé tenga',
    step2LinkText: 'alergia',
    step2Suffix: 'a alguno de estos alimentos?',
    step3: '¿Cuáles de estos probó {{babyName}} al menos tres veces últimamente?',
  },
  step2Description: { text: 'Conoce los síntomas de una', linkText: 'reacción alérgica grave' },
  options: { noReactions: 'No, hasta ahora sin reacciones', didntTryThreeTimes: 'Todavía ninguno tres veces' },
  continue: 'Continuar',
  notSaved: 'No pudimos guardarlo. Inténtalo de nuevo.',
  bottomSheetAllergen: {
    title: 'Haz una pausa y habla con tu pediatra',
    description:
      'Dejaremos este alérgeno fuera de tu plan hasta que tu pediatra te diga que es seguro volver a probarlo.',
    cta: 'Marcar como posible alergia',
    cancel: 'No marcar como alergia',
    descriptionMultiple:
      'Dejaremos estos alérgenos fuera de tu plan hasta que tu pediatra te diga que es seguro volver a probarlos.',
    ctaMultiple: 'Quitar {{foods}} de mi plan',
  },
  bottomSheetTolerance: {
    title: '¡Qué buena noticia!',
    descriptionSingle:
      'Parece que {{babyName}} tolera bien este alérgeno. Sigue ofreciéndolo con regularidad para mantener la exposición.',
    descriptionMultiple:
      'Parece que {{babyName}} tolera bien estos alérgenos. Sigue ofreciéndolos con regularidad para mantener la exposición.',
    warningText:
      'Si {{babyName}} tiene alguna reacción, deja de ofrecer el alimento y habla con tu pediatra. Si los síntomas son graves, llama de inmediato al servicio de emergencias.',
    cta: 'Marcar como tolerado',
    cancel: 'Volver',
    baby: 'bebé',
  },
}
