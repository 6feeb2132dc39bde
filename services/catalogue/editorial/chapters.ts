import type { Chapter } from '../types'

export const chapters: Chapter[] = ['first-bites', 'soft-textures', 'finger-foods', 'new-flavors', 'family-meals'].map(
  (name) => ({
    id: `chapter-${name}`,
    title: { en: '', es: '' },
    shortDescription: { en: '', es: '' },
    completionQuantity: 5,
    recipes: [],
    series: [],
  }),
)
