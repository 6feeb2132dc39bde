/*
 * Spanish labels for resetting or changing a password. The current and the old password have
 * separate keys and wordings.
 */
import type { forgotPassword as english } from '../en/forgotPassword'

export const forgotPassword: typeof english = {
  forgotPassword: '¿Olvidaste tu contraseña?',
  email: 'Correo electrónico',
  confirmNewPassword: 'Confirma la nueva contraseña',
  newPassword: 'Nueva contraseña',
  code: 'Código',
  currentPassword: 'Contraseña actual',
  oldPassword: 'Contraseña anterior',
}
