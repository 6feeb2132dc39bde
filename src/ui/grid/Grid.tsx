/*
 * Draws the items as a virtualized list with two columns, a header, a footer and pulling to
 * refresh. The parent owns the items and the refreshing state; the list reports scrolling and the
 * approach of its end through callbacks.
 */
import { useScrollToTop } from '@react-navigation/native'
import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { useCallback, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { RefreshControl } from '../frames/RefreshControl'
import type { GridProps } from './gridProps'

/** Two columns of cards, of which only those near the screen exist. */
export function Grid<Item extends { id: string }>(props: GridProps<Item>) {
  const { items, renderItem, onScroll, onEndReached, isRefreshing, onRefresh, header, footer } = props
  const list = useRef<FlashListRef<Item>>(null)
  useScrollToTop(list)
  useEffect(() => {
    // Goes back to the top when a refresh begins; when it ends, the position is left alone.
    if (isRefreshing) list.current?.scrollToOffset({ offset: 0 })
  }, [isRefreshing])
  // Stays the same function as long as `renderItem` does, so a render of the parent alone gives
  // the list no new way to draw its cells.
  const renderCell = useCallback(
    ({ item }: { item: Item }) => <View style={styles.cell}>{renderItem(item)}</View>,
    [renderItem],
  )

  return (
    <FlashList
      ref={list}
      data={items}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={renderCell}
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.6}
      scrollEventThrottle={16}
      onScroll={onScroll}
      ListHeaderComponent={header && <View style={styles.header}>{header}</View>}
      ListFooterComponent={footer}
    />
  )
}

/**
 * The paddings add up to even gaps: 8 of the content and 8 of a cell make 16 at the sides, and two
 * cells make 16 between the columns.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 8, paddingTop: 8 },
  header: { paddingHorizontal: 8 },
  cell: { paddingHorizontal: 8, paddingBottom: 16 },
})
