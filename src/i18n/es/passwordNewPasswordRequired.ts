/*
 * Carries the Spanish messages for a user who has to set a new password before going on, from the
 * reason through the input errors to the request to log in again.
 */
import type { passwordNewPasswordRequired as english } from '../en/passwordNewPasswordRequired'

/**
 * The two length messages together describe 8 to 49 characters, as "menos de 50" excludes 50. They
 * are only text: changing a number here changes no check.
 */
export const passwordNewPasswordRequired: typeof english = {
  title: 'Necesitas una nueva contraseña',
  passwordsDontMatch: 'Las contraseñas no coinciden',
  passwordTooShort: 'La contraseña debe tener al menos 8 caracteres',
  passwordRequired: 'La contraseña es obligatoria',
  passwordTooLong: 'La contraseña debe tener menos de 50 caracteres',
  newPasswordRequiredReason: 'Para continuar, crea una nueva contraseña.',
  passwordChanged: 'Tu contraseña se cambió correctamente',
  pleaseLoginWithNewPassword: 'Inicia sesión con tu nueva contraseña',
}
