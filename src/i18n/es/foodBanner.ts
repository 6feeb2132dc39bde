/*
 * Spanish banner that leads to an article on introducing allergens; it has title, subtitle and
 * button.
 */
import type { foodBanner as english } from '../en/foodBanner'

export const foodBanner: typeof english = {
  allergenMembership: {
    title: 'Introducción de alérgenos',
    subtitle: 'Aprende cuándo y cómo ofrecer los alérgenos comunes a tu bebé.',
    cta: 'Leer el artículo',
  },
}
