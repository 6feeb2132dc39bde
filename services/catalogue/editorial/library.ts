import type { LibraryCategory } from '../types'

/**
 * The main library holds the categories that no other category names as a subcategory, in this order;
 * the subcategories stand behind them.
 */
export const library: LibraryCategory[] = []
