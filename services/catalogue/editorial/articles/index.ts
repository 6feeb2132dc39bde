/*
 * Joins the topic lists of articles into one array when the module loads, so other code can import
 * a single list instead of one for each topic.
 */
import type { Article } from '../../types'
import { allergenArticles } from './allergens'
import { firstFoodsArticles } from './first-foods'
import { gettingReadyArticles } from './getting-ready'
import { mealtimeArticles } from './mealtimes'
import { morsellaArticles } from './morsella'

/**
 * The order of the spreads, not of the imports, fixes the order here: allergens first, then
 * getting ready, first foods, mealtimes and morsella. Nothing is sorted, filtered or checked for
 * duplicates, so an article present in two lists would appear twice. The spread makes a new array
 * but keeps the same article objects, so changing one through this list also changes it in its
 * topic list.
 */
export const articles: Article[] = [
  ...allergenArticles,
  ...gettingReadyArticles,
  ...firstFoodsArticles,
  ...mealtimeArticles,
  ...morsellaArticles,
]
