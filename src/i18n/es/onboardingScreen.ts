/*
 * Supplies the Spanish wording for creating a baby profile and for the questions about solids,
 * diet and allergens. The English object is imported as a type only, so it sets the required keys
 * without being loaded at run time.
 */
import type { onboardingScreen as english } from '../en/onboardingScreen'

/**
 * {{name}} stands for the person being greeted in createBaby.title but for the baby in
 * questionSolids: with Leo, question reads "¿Leo ya empezó a comer sólidos?". Keep the
 * placeholder's spelling, since the replacement goes by name.
 */
export const onboardingScreen: typeof english = {
  createBaby: {
    title: '¡Hola, {{name}}!\nCreemos tu perfil',
    subtitle: 'Con unos pocos datos podremos sugerirte los alimentos adecuados para tu bebé.',
    cta: 'Crear perfil del bebé',
    skipBabyCreation: 'Omitir por ahora',
    tooltip: 'Puedes añadir a tu bebé cuando quieras, desde tu perfil.',
  },
  questionSolids: {
    question: '¿{{name}} ya empezó a comer sólidos?',
    question2: '¿{{name}} ya come trocitos con las manos?',
    answer_no: 'Todavía no.',
    answer_yes: '¡Sí!',
    cta: 'Siguiente',
  },
  questionDietary: { question: '¿Tu bebé tiene alguna restricción en su alimentación?', cta: 'Siguiente' },
  questionsAllergens: { ctaOnboarding: 'Siguiente', ctaOther: 'Listo' },
}
