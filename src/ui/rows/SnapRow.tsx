import { Children, type ReactNode, useImperativeHandle, useRef } from 'react'
import { FlatList } from 'react-native'
import type { SnapRowProps } from './types'

/** Enough to fill the widest phone. The others are drawn once the row moves towards them. */
const FIRST = 5

const renderChild = ({ item }: { item: ReactNode }) => <>{item}</>

/** A row that comes to rest only with one of its children in place, at most one further with each swipe. */
export const SnapRow = (props: SnapRowProps) => {
  const { ref, interval, firstItem = 0, paddingLeft, paddingRight, onSnapToItem, children } = props
  const row = useRef<FlatList<ReactNode>>(null)
  useImperativeHandle(
    ref,
    () => ({ snapToItem: (index) => row.current?.scrollToOffset({ offset: index * interval, animated: true }) }),
    [interval],
  )
  return (
    <FlatList
      ref={row}
      horizontal
      data={Children.toArray(children)}
      renderItem={renderChild}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ index, length: interval, offset: paddingLeft + index * interval })}
      initialNumToRender={firstItem + FIRST}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      decelerationRate={0.9}
      snapToInterval={interval}
      disableIntervalMomentum
      contentOffset={{ x: firstItem * interval, y: 0 }}
      contentContainerStyle={{ paddingLeft, paddingRight }}
      onMomentumScrollEnd={({ nativeEvent }) => onSnapToItem?.(Math.round(nativeEvent.contentOffset.x / interval))}
    />
  )
}
