import { memo, type ReactElement, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { RefreshControl } from '../frames/RefreshControl'
import { useDrawnSoFar } from '../hooks/useDrawnSoFar'
import type { RowsProps } from './rowsProps'
import { useEndReached } from './useEndReached.web'
import { useScrollReports } from './useScrollReports.web'

/** As many rows as fill a screen, and so few more at a time that no frame waits for them. */
const FIRST = 5
const STEP = 2

const Drawn = memo(function Drawn<Row>({ row, renderRow }: { row: Row; renderRow: (row: Row) => ReactElement }) {
  return renderRow(row)
}) as <Row>(props: { row: Row; renderRow: (row: Row) => ReactElement }) => ReactElement

/** Rows stay once they are drawn, so that scrolling runs no code of ours, and new ones are drawn between the frames. */
export function Rows<Row extends { id: string; kind: string }>(props: RowsProps<Row>) {
  const { ref, rows, renderRow, onEndReached, onScroll, refresh, contentContainerStyle } = props
  const list = useRef<HTMLDivElement>(null)
  const end = useRef<HTMLDivElement>(null)
  const count = useDrawnSoFar(rows.length, FIRST, STEP)
  const isComplete = count >= rows.length
  useImperativeHandle(ref, () => ({ scrollToTop: () => void list.current?.scrollTo({ top: 0 }) }), [])

  useEndReached({ list, end, items: rows, isComplete, ahead: 0.6 }, onEndReached)

  useScrollReports(list, onScroll)

  const page = (
    <div ref={list} style={{ flex: 1, minHeight: 0, overflowY: 'auto', scrollbarWidth: 'none' }}>
      <View style={contentContainerStyle}>
        {rows.slice(0, count).map((row) => (
          <Drawn key={row.id} row={row} renderRow={renderRow} />
        ))}
      </View>
      <div ref={end} />
    </div>
  )
  return refresh ? (
    <RefreshControl refreshing={refresh.isRefreshing} onRefresh={refresh.onRefresh}>
      {page}
    </RefreshControl>
  ) : (
    page
  )
}
