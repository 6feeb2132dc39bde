import { useImperativeHandle, useRef } from 'react'
import { ScrollView } from 'react-native'
import type { SnapRowProps } from './types'

/** A row that comes to rest only with one of its children in place, at most one further with each swipe. */
export const SnapRow = (props: SnapRowProps) => {
  const { ref, interval, firstItem = 0, paddingLeft, paddingRight, onSnapToItem, children } = props
  const row = useRef<ScrollView>(null)
  useImperativeHandle(
    ref,
    () => ({ snapToItem: (index) => row.current?.scrollTo({ x: index * interval, animated: true }) }),
    [interval],
  )
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate={0.9}
      snapToInterval={interval}
      disableIntervalMomentum
      contentOffset={{ x: firstItem * interval, y: 0 }}
      contentContainerStyle={{ paddingLeft, paddingRight }}
      onMomentumScrollEnd={({ nativeEvent }) => onSnapToItem?.(Math.round(nativeEvent.contentOffset.x / interval))}
    >
      {children}
    </ScrollView>
  )
}
