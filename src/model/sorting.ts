import { translate } from '@/i18n'

/** How search screens sort, with labels that still have to be translated. */
export const SORT_OPTIONS = {
  popular: { key: 'popular', label: 'filters.options.sort.mostPopular', order: 'desc', orderBy: 'createdAt' },
  recent: { key: 'recent', label: 'filters.options.sort.recentlyAdded', order: 'asc', orderBy: 'date' },
  az: { key: 'az', label: 'filters.options.sort.az', order: 'asc', orderBy: 'title' },
  za: { key: 'za', label: 'filters.options.sort.za', order: 'desc', orderBy: 'title' },
} as const

export type SortKey = keyof typeof SORT_OPTIONS
export type SortOption = { key: SortKey; label: string; order: 'asc' | 'desc'; orderBy: string }

const option = (key: SortKey, order: SortOption['order'], orderBy: string): SortOption => ({
  key,
  label: translate(SORT_OPTIONS[key].label),
  order,
  orderBy,
})

/** The sort orders of the food search, labelled in the language in force. */
export const getSortOptions = (): Record<SortKey, SortOption> => ({
  popular: option('popular', 'desc', 'rank'),
  recent: option('recent', 'desc', 'createdAt'),
  az: option('az', 'asc', 'title'),
  za: option('za', 'desc', 'title'),
})
