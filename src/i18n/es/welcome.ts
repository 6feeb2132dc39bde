/*
 * Supplies the texts read while Spanish is in force; typed by its English counterpart, so a
 * missing or extra key fails to compile.
 */
import type { welcome as english } from '../en/welcome'

export const welcome: typeof english = {
  welcomeBack: 'Welcome back!',
  updatedWebsite: 'We’ve recently updated our website. To continue, you’ll need\nto update your password.',
  welcomeBackV2: '¡Qué bueno verte de nuevo!',
  resetCodeSent:
    'Si tenemos una cuenta asociada a tu correo electrónico, recibirás un mensaje en breve. Si no lo recibes y crees que deberías, contáctanos y lo dejaremos todo listo para ti. ¡Gracias por tu paciencia!',
}
