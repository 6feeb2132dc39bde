/*
 * Gives the Spanish labels of the profile menu, typed after the English object so that both
 * languages offer the same entries.
 */
import type { profileMenu as english } from '../en/profileMenu'

export const profileMenu: typeof english = {
  deleteAccountLabel: 'Eliminar cuenta',
  language: 'Idioma',
  yourProfile: 'Tu perfil',
  changePassword: 'Cambiar contraseña',
  milestones: 'Logros',
  myProgress: 'Mi progreso',
  referral: 'Compartir la app',
}
