/*
 * Supplies the first-slide and button texts for Spanish, held to the keys of the English object.
 */
import type { welcomeScreen as english } from '../en/welcomeScreen'

export const welcomeScreen: typeof english = {
  slide_1: {
    title: 'Te damos la bienvenida a Morsella',
    subtitle:
      'Te acompañamos desde los primeros bocados.\nCreada por especialistas titulados.\nPensada para que te resulte fácil.',
  },
  ctaNext: 'Siguiente',
}
