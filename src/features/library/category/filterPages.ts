import { titleOf } from '@/common/library'
import type { LibraryCategory, LibraryPage } from '@/content'
import { itemsOf } from '@/model/records/collections'
import { findPages } from '../categories'
import { type ContentCategory, getContentCategory } from './contentCategory'

/** A category with subcategories shows those and nothing of its own. */
export function getCategoryPages({ subcategoriesCollection, pagesCollection }: LibraryCategory): LibraryPage[] {
  const subcategories = itemsOf(subcategoriesCollection)
  return subcategories.length > 0
    ? subcategories.flatMap((subcategory) => itemsOf(subcategory.pagesCollection))
    : itemsOf(pagesCollection)
}

/** Those that the term and one of the kinds leave, each title once. */
export function filterPages(pages: readonly LibraryPage[], term: string, kinds: readonly ContentCategory[]) {
  const titles = new Set<string>()
  return (term.trim() ? findPages(pages, term) : pages).filter((page) => {
    const kind = getContentCategory(page)
    const fits = kinds.length === 0 || (kind !== null && kinds.includes(kind))
    return fits && !titles.has(titleOf(page)) && titles.add(titleOf(page))
  })
}
