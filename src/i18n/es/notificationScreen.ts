export const notificationScreen = { title: 'Title', subtitle: 'Subtitle', cta: 'Cta' }
