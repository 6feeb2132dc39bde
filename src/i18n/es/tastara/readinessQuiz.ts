/*
 * Supplies the Spanish text around the quiz that checks whether a baby is ready for solids. It
 * covers the introduction, the articles and activities offered while waiting, the form for
 * suggesting new content, and the summary where earlier answers can be edited or the quiz
 * repeated. The summary questions are keyed by readiness sign, and their answers by value, such as
 * yes, sort_of and no.
 */
import type { readinessQuiz as english } from '../../en/tastara/readinessQuiz'

/**
 * Two markers for the baby's name are in use: the summary questions contain [[baby]], while the
 * other texts use {{babyName}}. They are different strings, so replacing one leaves the other
 * untouched, and each must stay as it is. descriptionBefore and descriptionAfter go on either side
 * of a name, and the space at the end of the first and at the start of the second keeps it from
 * running into the words around it. Only sitting_ability has a third answer, sort_of, for a baby
 * who sits with a little support.
 */
export const readinessQuiz: typeof english = {
  title: 'A prepararse',
  getReadyIntroBottomSheet: {
    title: 'A prepararse',
    descriptionBefore: 'Mientras llega el momento, explora nuestros artículos y actividades. Así, cuando ',
    descriptionAfter: ' pueda empezar con los sólidos, tú también tendrás todo preparado',
    ctaLabel: 'Empezar',
    imageAlt: 'Foto de un bebé preparándose para los sólidos',
  },
  banner: {
    goal: 'Objetivo',
    description:
      'Lee nuestros artículos y prepara con {{babyName}} el comienzo de los sólidos. Puedes repetir el cuestionario en cualquier momento para saber cuándo es seguro ofrecer el primer alimento.',
    quizLink: 'Cuestionario de Preparación',
  },
  learnMore: {
    title: 'Aprende Más',
    viewAll: 'Ver todos',
    searchPlaceholder: 'Buscar artículos',
    noResults: 'Lo sentimos, no encontramos lo que buscabas. ¡Envíanos tu sugerencia aquí abajo!',
  },
  myArticles: { title: 'Mis artículos' },
  articles: {
    suggestionTitle: 'Añadir sugerencia',
    placeholder: 'Escribe un alimento, un plato o un recurso que te gustaría ver.',
    submitButton: 'Enviar sugerencia',
    suggestionToastTitle: '¡Sugerencia enviada!',
    suggestionToastMessage: '¡Gracias por tu sugerencia! La revisaremos para ver si podemos añadirla a la app.',
  },
  quizCTA: {
    title: 'Cuestionario: ¿es el momento?',
    subtitle: 'Descubre cuándo es seguro empezar.',
    buttonText: 'Responder',
    questionTitle: '¿Tu bebé ya puede empezar con los sólidos?',
  },
  loading: { preparingResults: 'Preparando los resultados de {{babyName}}' },
  summary: {
    title: 'Cuestionario de preparación',
    summaryTitleStart: 'Resumen de {{babyName}}',
    summaryTitleEnd: '',
    description: 'Puedes editar tus últimas respuestas o empezar de cero y repetir el cuestionario.',
    questions: {
      head_and_neck_control: {
        question: '¿Puede [[baby]] mantener la cabeza erguida y firme al sentarse?',
        answers: { yes: 'Sí', no: 'No' },
      },
      sitting_ability: {
        question: '¿Puede [[baby]] sentarse con la espalda recta sin ayuda?',
        answers: { yes: 'Sí', sort_of: 'Más o menos. Se sienta con un poco de apoyo.', no: 'No' },
      },
      reaching_and_grabbing: {
        question: 'Al sentarse sin ayuda o con un poco de apoyo, ¿puede [[baby]] llevarse un juguete a la boca?',
        answers: { yes: 'Sí', no: 'No' },
      },
      interest_in_food: { question: '¿Muestra [[baby]] interés por la comida?', answers: { yes: 'Sí', no: 'No' } },
    },
    tellMeIfReadyButton: 'Ver si es el momento',
    takeQuizAgainButton: 'Repetir el cuestionario',
    updateAnswerButton: 'Actualizar respuesta',
  },
}
