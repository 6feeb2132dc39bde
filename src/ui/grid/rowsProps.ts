import type { ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { ScrollReport } from '../hooks/useScrollDirection'

export type RowsHandle = { scrollToTop(): void }

export interface RowsProps<Row extends { id: string; kind: string }> {
  ref?: Ref<RowsHandle>
  /** Rows of one kind look alike: one that has left the screen is used for the next of its kind. */
  rows: readonly Row[]
  /** Draws the rows again only when it is another function. */
  renderRow: (row: Row) => ReactElement
  onEndReached?: () => void
  onScroll?: (report: ScrollReport) => void
  /** Lets the parent pull the page down. */
  refresh?: { isRefreshing: boolean; onRefresh: () => void }
  contentContainerStyle?: StyleProp<ViewStyle>
}
