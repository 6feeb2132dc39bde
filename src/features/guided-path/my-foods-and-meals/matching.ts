/*
 * Keeps the items whose title `isFoundBy` accepts, in their order.
 */
import { isFoundBy } from '@/model/texts'

export const matching = <Item extends { title: string }>(items: readonly Item[], words: string): Item[] =>
  items.filter(({ title }) => isFoundBy(title, words))
