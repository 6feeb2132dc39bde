import type { Article } from '../../types'
import { picture } from '../pictures'

type Written = Pick<Article, 'title' | 'targetAgeGroup' | 'seoDescription' | 'createdDaysAgo' | 'content'> &
  Partial<Pick<Article, 'id' | 'appTitle' | 'readTime' | 'showInApp' | 'picture' | 'appPicture'>> & {
    /** Icons, ground and layout of the picture. */
    drawing: [icons: string, ground: string, layout?: 'single' | 'pair' | 'scatter' | 'plate']
  }

/** `slug` also makes the id of an article that has no fixed one. */
export const article = (slug: string, { drawing, ...written }: Written): Article => ({
  id: `article-${slug}`,
  slug,
  picture: picture(`/articles/${slug}`, ...drawing),
  showInApp: true,
  ...written,
})
