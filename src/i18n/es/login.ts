/*
 * Spanish sign-in labels and the messages for empty fields. The emailOrUsername label asks for an
 * email address only, the same text as email.
 */
import type { login as english } from '../en/login'

export const login: typeof english = {
  emailUsernameRequired: 'El correo electrónico es obligatorio',
  passwordRequired: 'La contraseña es obligatoria',
  emailOrUsername: 'Correo electrónico',
  password: 'Contraseña',
  email: 'Correo electrónico',
  firstName: 'Nombre',
  lastName: 'Apellido',
  loginMessage: 'Sigamos justo donde lo dejaste.',
}
