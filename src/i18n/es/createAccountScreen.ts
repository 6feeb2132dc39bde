/*
 * Spanish sign-up texts. The consent sentence is split over tos and privacyPolicy: the first ends
 * in "y " and the second goes on in lower case. The tos and policy tags mark the linked words and
 * must survive rewording.
 */
import type { createAccountScreen as english } from '../en/createAccountScreen'

export const createAccountScreen: typeof english = {
  title: 'Empecemos',
  subtitle:
    'Regístrate y aprende a introducir los alimentos de tu bebé. Es rápido y gratis, y tus datos se mantienen privados.',
  firstName: { label: '¿Cuál es tu nombre?' },
  cta: 'Siguiente',
  tos: 'Al registrarte, aceptas los <tos>Términos de uso</tos> y ',
  privacyPolicy:
    'la <policy>Política de privacidad</policy> de Morsella. Al darnos tu correo electrónico, aceptas recibir mensajes con información y ofertas de Morsella. Puedes darte de baja cuando quieras.',
}
