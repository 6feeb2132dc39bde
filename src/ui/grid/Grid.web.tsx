import { useScrollToTop } from '@react-navigation/native'
import { memo, type ReactElement, useEffect, useRef } from 'react'
import { translate } from '@/i18n'
import { RefreshControl } from '../frames/RefreshControl'
import { useDrawnSoFar } from '../hooks/useDrawnSoFar'
import type { GridProps } from './gridProps'
import { useEndReached } from './useEndReached.web'
import { useScrollReports } from './useScrollReports.web'

interface RowProps<Item> {
  left: Item
  right?: Item
  renderItem: (item: Item) => ReactElement
}

const Row = memo(function Row<Item>({ left, right, renderItem }: RowProps<Item>) {
  return (
    <div style={{ display: 'flex', gap: 16, paddingBottom: 16, contain: 'content' }}>
      {renderItem(left)}
      {right && renderItem(right)}
    </div>
  )
}) as <Item>(props: RowProps<Item>) => ReactElement

/** As many rows as fill a screen, and so few more at a time that no frame waits for them. */
const FIRST = 4
const STEP = 2

/**
 * Cards stay once they are drawn, so that scrolling runs no code of ours, and new ones are drawn a few at a time between
 * the frames.
 */
export function Grid<Item extends { id: string }>(props: GridProps<Item>) {
  const { items, renderItem, onScroll, onEndReached, isRefreshing, onRefresh, header, footer } = props
  const list = useRef<HTMLDivElement>(null)
  const end = useRef<HTMLDivElement>(null)
  const behind = useRef<HTMLDivElement>(null)
  const rows = useDrawnSoFar(Math.ceil(items.length / 2), FIRST, STEP)
  const isComplete = 2 * rows >= items.length

  useScrollToTop(useRef({ scrollToTop: () => list.current?.scrollTo({ top: 0, behavior: 'smooth' }) }))
  useEffect(() => {
    if (isRefreshing) list.current?.scrollTo({ top: 0 })
  }, [isRefreshing])

  // A fast finger passes two screens before the next page has come.
  useEndReached({ list, end, items, isComplete, ahead: 2 }, onEndReached)

  useScrollReports(list, onScroll)

  return (
    <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh}>
      <button type="button" className="skip" onClick={() => behind.current?.focus()}>
        {translate('spoken.skipList')}
      </button>
      <div ref={list} style={{ flex: 1, minHeight: 0, overflowY: 'auto', padding: '8px 16px 0' }}>
        {header}
        {items
          .slice(0, 2 * rows)
          .flatMap((item, index, shown) =>
            index % 2 ? [] : <Row key={item.id} left={item} right={shown[index + 1]} renderItem={renderItem} />,
          )}
        <div ref={end}>{footer}</div>
      </div>
      <div ref={behind} tabIndex={-1} />
    </RefreshControl>
  )
}
