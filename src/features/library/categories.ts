import { useMemo } from 'react'
import { pagesOf } from '@/common/library'
import { type LibraryCategory, type LibraryPage, useMainLibrary } from '@/content'
import { type Known, known } from '@/core/rest'
import { itemsOf } from '@/model/records/collections'
import { isFoundBy } from '@/model/texts'

/** The categories of the main library; undefined where the editors have none. */
export function useCategories(): Known<LibraryCategory[] | undefined> {
  const answer = useMainLibrary()
  return useMemo(() => {
    const libraries = known(answer)
    if (libraries.state !== 'known') return libraries
    const [library] = itemsOf(libraries.data.libraryCollection)
    return { state: 'known', data: library && itemsOf(library.categoriesCollection) }
  }, [answer])
}

/** Pages with the term in their title. Lists of meal ideas have a name instead. */
export const findPages = (pages: readonly LibraryPage[], term: string): LibraryPage[] =>
  pages.filter((page) => isFoundBy('title' in page ? page.title : 'name' in page ? page.name : '', term))

export type FoundCategory = { category: LibraryCategory; pages: LibraryPage[] }

/** What a term finds in the whole library, each page once: where it comes first. */
export function searchLibrary(categories: readonly LibraryCategory[], term: string): FoundCategory[] {
  const placed = new Set<string>()
  return categories
    .map((category) => ({
      category,
      pages: findPages(pagesOf(category), term).filter(({ sys }) => !placed.has(sys.id) && placed.add(sys.id)),
    }))
    .filter(({ pages }) => pages.length > 0)
}
