import type { LibraryPage } from '@/content'

/** The kinds of content that a parent can filter by, in the order in which they are offered. */
export const CONTENT_CATEGORIES = ['quickReads', 'deepReads', 'quickWatch', 'videoCourse', 'mealIdeas'] as const
export type ContentCategory = (typeof CONTENT_CATEGORIES)[number]

/** In minutes. */
const QUICK = 5

/** Foods are of none, and neither is a text that nobody has measured. */
export function getContentCategory(page: LibraryPage): ContentCategory | null {
  if ('isVideo' in page && page.isVideo) return 'videoCourse'
  switch (page.__typename) {
    case 'Video':
      return 'quickWatch'
    case 'RecipeCategory':
      return 'mealIdeas'
    case 'PageArticle':
    case 'AppGuidesTypeFoodList':
    case 'AppGuidesTypeTopics':
      if (!page.readTime) return null
      return page.readTime <= QUICK ? 'quickReads' : 'deepReads'
    default:
      return null
  }
}
