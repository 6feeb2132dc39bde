/*
 * Draws a single column of mixed rows as a virtualized list, which keeps the views of different
 * kinds apart when it reuses them. The parent supplies the rows and the function that draws one,
 * and can send the list to its top through `ref`.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { useCallback, useImperativeHandle, useRef } from 'react'
import { RefreshControl } from '../frames/RefreshControl'
import type { RowsProps } from './rowsProps'

/** A page made of rows of several kinds, of which only those near the screen exist. */
export function Rows<Row extends { id: string; kind: string }>(props: RowsProps<Row>) {
  // Without `refresh` there is no refresh control, and the page can't be pulled down.
  const { ref, rows, renderRow, onEndReached, onScroll, refresh, contentContainerStyle } = props
  const list = useRef<FlashListRef<Row>>(null)
  // The parent gets this one method instead of the list itself. `list.current` is read at the
  // call, so the handle needs no dependencies.
  useImperativeHandle(ref, () => ({ scrollToTop: () => list.current?.scrollToOffset({ offset: 0 }) }), [])
  const renderItem = useCallback(({ item }: { item: Row }) => renderRow(item), [renderRow])
  return (
    <FlashList
      ref={list}
      data={rows}
      keyExtractor={({ id }) => id}
      getItemType={({ kind }) => kind}
      renderItem={renderItem}
      contentContainerStyle={contentContainerStyle}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      showsVerticalScrollIndicator={false}
      refreshControl={refresh && <RefreshControl refreshing={refresh.isRefreshing} onRefresh={refresh.onRefresh} />}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.6}
    />
  )
}
