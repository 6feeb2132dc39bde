import type { LibraryCategory, LibraryPage } from '@/content'
import { isArticleAppropriateForBaby, type TargetAgeGroup } from '@/model/ageGroups'
import { itemsOf } from '@/model/records/collections'

export type LibraryArticle = Extract<LibraryPage, { __typename: 'PageArticle' }>

/** Everything that a category leads to, in the order in which a parent meets it. A page may come more than once. */
export const pagesOf = (category: LibraryCategory): LibraryPage[] => [
  ...itemsOf(category.featuredPagesCollection),
  ...itemsOf(category.pagesCollection),
  ...itemsOf(category.subcategoriesCollection).flatMap(({ pagesCollection }) => itemsOf(pagesCollection)),
]

/** The library's articles for the baby's age, each once. */
export function articlesForBaby(categories: readonly LibraryCategory[], group?: TargetAgeGroup): LibraryArticle[] {
  const articles = categories
    .flatMap(pagesOf)
    .filter((page) => page.__typename === 'PageArticle')
    .filter(({ targetAgeGroup }) => isArticleAppropriateForBaby(targetAgeGroup, group))
  const seen = new Set<string>()
  return articles.filter(({ sys }) => !seen.has(sys.id) && seen.add(sys.id))
}
