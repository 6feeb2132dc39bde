/*
 * Spanish texts asking to turn on notifications, giving the next food or allergen as the reason.
 */
import type { notificationScreen as english } from '../en/notificationScreen'

export const notificationScreen: typeof english = {
  title: '¿Te ayudaría un recordatorio?',
  subtitle: 'Te avisaremos cuando sea momento de ofrecer el próximo alimento o alérgeno.',
  cta: 'Activar notificaciones',
}
