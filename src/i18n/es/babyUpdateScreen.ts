/*
 * Spanish headings for editing a baby's profile, plus the question asked before removing it.
 */
import type { babyUpdateScreen as english } from '../en/babyUpdateScreen'

export const babyUpdateScreen: typeof english = {
  removeProfileTitle: '¿Quieres eliminar este perfil?',
  questionDietary: { title: 'Alimentación' },
  questionsAllergens: { title: 'Alérgenos' },
}
