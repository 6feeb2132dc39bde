/*
 * Spanish texts for moving an account between the earlier app experience and the new one, in
 * either direction. There are separate texts for an open invitation, for a move triggered by
 * adding a baby, and for going back, along with the waiting messages and the version labels.
 */
import type { migration as english } from '../../en/tastara/migration'

/**
 * What the user agrees to differs by dialog, so keep the warnings with their own buttons.
 * fromNewBaby says the move can't be undone, and rollback lists what is lost by returning. The
 * laterButton key means postponing in bottomSheet but "Cancelar" in the other two. footerText
 * stops before the last word of its sentence, which exploreLink supplies as a separate string:
 * "Explora las novedades" and "aquí".
 */
export const migration: typeof english = {
  loading: {
    toNew: 'Estamos pasando tu cuenta a la nueva experiencia Tastara',
    toOld: 'Estamos pasando tu cuenta a la versión anterior',
  },
  bottomSheet: {
    title: '¡Ya está aquí la nueva experiencia Tastara!',
    description:
      'Nuestra guía clásica paso a paso es ahora una experiencia totalmente nueva y dinámica. Estas son las novedades:',
    feature1: 'Etapas claras para desarrollar las habilidades esenciales para comer.',
    feature2: 'Un plan semanal que simplifica la preparación de las comidas.',
    feature3: 'Una lista de compras que te facilita la ida al supermercado.',
    description2: 'Tu diario y los alimentos que registraste pasarán a la nueva versión.',
    footerText: '¿Te da curiosidad la nueva versión? Explora las novedades',
    exploreLink: 'aquí',
    switchButton: 'Cambiar a la nueva versión',
    laterButton: 'Prefiero hacerlo más tarde',
    laterButtonTooltip: 'Puedes cambiar cuando quieras desde tu perfil.',
  },
  fromNewBaby: {
    title: 'Nuevo bebé, nueva experiencia',
    description:
      'Para darle a tu nuevo bebé el mejor comienzo, pasaremos tu cuenta a la nueva experiencia Tastara.\n\nLas comidas que registraste para tu primer bebé se conservarán, pero ya no podrás volver a la versión anterior.',
    footerText: '¿Te da curiosidad la nueva versión? Explora las novedades',
    exploreLink: 'aquí',
    switchButton: 'Cambiar y añadir nuevo bebé',
    laterButton: 'Cancelar',
  },
  rollback: {
    title: '¿Quieres volver a la versión anterior?',
    description:
      'La nueva versión tiene etapas para desarrollar habilidades, un plan semanal de comidas y listas de compras. Si vuelves a la anterior, los perderás.',
    switchButton: 'Volver a la versión anterior',
    laterButton: 'Cancelar',
  },
  banner: {
    title: 'Prueba la nueva experiencia Tastara',
    description: 'Etapas claras, un plan semanal de comidas y una lista de compras, todo en un solo lugar.',
    cta: 'Ver las novedades',
    cancelButton: 'No, gracias',
  },
  version: { new: 'Versión: nueva', upToDate: 'Actualizaciones: tu app está al día', old: 'Versión: anterior' },
}
