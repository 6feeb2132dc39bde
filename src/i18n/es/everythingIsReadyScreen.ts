/*
 * Spanish texts closing the setup; the subtitle's \n puts the bracketed aside on its own line.
 */
import type { everythingIsReadyScreen as english } from '../en/everythingIsReadyScreen'

export const everythingIsReadyScreen: typeof english = {
  title: 'Todo listo',
  subtitle: 'Cuando tú quieras\n(y tu bebé también), ¡empezamos!',
  cta: '¡Vamos!',
}
