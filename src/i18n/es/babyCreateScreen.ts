/*
 * Spanish texts for adding a baby. The \n in the subtitle forces a line break, and the birthday
 * label also covers a due date for babies not yet born.
 */
import type { babyCreateScreen as english } from '../en/babyCreateScreen'

export const babyCreateScreen: typeof english = {
  title: 'Cuéntanos sobre tu bebé',
  subtitle: 'En Morsella, tu información\nse mantiene privada y segura.',
  avatarSelect: 'Elige un avatar para tu bebé',
  name: { label: '¿Cómo se llama tu bebé?', placeholder: 'Nombre' },
  birthday: 'Fecha de nacimiento o fecha prevista de parto',
  helperTitle: '¿Tienes más de un bebé?',
  helperSubtitle: 'Puedes añadir más bebés después, desde tu perfil.',
}
