import type { ReactElement } from 'react'
import type { ScrollReport } from '../hooks/useScrollDirection'

export interface GridProps<Item extends { id: string }> {
  items: readonly Item[]
  /** Draws an item again only when it is another function. */
  renderItem: (item: Item) => ReactElement
  onScroll: (report: ScrollReport) => void
  onEndReached: () => void
  /** The list is being replaced: it goes back to its beginning. */
  isRefreshing: boolean
  onRefresh: () => void
  /** Stands above the cards and scrolls with them. */
  header?: ReactElement | null
  footer?: ReactElement | null
}
