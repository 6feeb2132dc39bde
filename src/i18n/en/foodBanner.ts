/**
 * English texts of the banner that leads to the allergen article.
 */
export const foodBanner = {
  allergenMembership: {
    title: 'Introducing allergens',
    subtitle: 'Learn when and how to offer the common allergens to your baby.',
    cta: 'Read the article',
  },
}
