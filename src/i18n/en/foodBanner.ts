export const foodBanner = { allergenMembership: { title: 'Title', subtitle: 'Subtitle', cta: 'Cta' } }
