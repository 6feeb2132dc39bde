/*
 * Spanish texts for the allergen list, with a status label per allergen and two dialogs for
 * offering one again. Which dialog fits depends on whether a reaction was recorded.
 */
import type { allergensScreen as english } from '../../en/tastara/allergensScreen'

/**
 * The reintroduce dialog follows a reaction, or an allergy declared in the profile
 * (descriptionDeclared), and so sends the parent to the pediatrician and has a checkbox text. The
 * tryAgain description is for an allergen eaten without a reaction and has no such text. Both
 * statuses share the label "Volver a probar", so the label alone doesn't tell them apart.
 */
export const allergensScreen: typeof english = {
  title: 'Alérgenos',
  status: {
    notStarted: 'Sin empezar',
    inProgress: 'En curso',
    reintroduce: 'Volver a probar',
    tryAgain: 'Volver a probar',
    possibleAllergy: 'Reacción',
    noReaction: 'Sin reacción',
    allergic: 'Alergia',
    decide: 'Decidir',
  },
  notRetried: 'No pudimos guardar el cambio. Inténtalo de nuevo.',
  reintroduce: {
    title: '¿Es momento de reintroducir este alérgeno?',
    description:
      'Como registraste una reacción, habla con tu pediatra antes de volver a ofrecer este alérgeno. Te dirá cuándo y cómo hacerlo de forma segura.',
    descriptionDeclared:
      'En el perfil de {{babyName}}, {{allergen}} figura como alergia. Habla con tu pediatra antes de ofrecerlo. Te dirá cuándo y cómo hacerlo de forma segura.',
    checkboxText: 'Ya hablé con mi pediatra y podemos volver a intentarlo.',
    cta: 'Reintroducir este alérgeno',
    cancel: 'Cancelar',
    toast: '¡Ya puedes volver a introducir {{allergen}}!',
  },
  tryAgain: {
    title: '¿Volver a introducir {{allergen}}?',
    description:
      '{{babyName}} ya probó este alérgeno ({{allergen}}) sin reacción. Para mantener la exposición, ofrécelo con regularidad o repite la serie. ',
    getMealsIdeasLink: 'Ver ideas de comidas',
    cta: 'Repetir la serie',
    cancel: 'Cancelar',
    toast: '¡Quitamos {{allergen}} de las posibles alergias!',
  },
}
