/*
 * Language chooser texts; each greeting and language name stays in its own language.
 */
import type { languageModal as english } from '../en/languageModal'

export const languageModal: typeof english = {
  welcomeTo: 'Welcome to Morsella',
  bienvenido: 'Bienvenidos a Morsella',
  english: 'English',
  spanish: 'Español',
}
