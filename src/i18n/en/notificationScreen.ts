/**
 * Asks in English for permission to send reminders, with a title, a reason and one button label.
 */
export const notificationScreen = {
  title: 'Would a gentle reminder help?',
  subtitle: 'We’ll let you know when it’s time for your baby’s next food or allergen.',
  cta: 'Turn On Notifications',
}
