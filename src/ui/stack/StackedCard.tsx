/*
 * Moves one card by an animated style computed from `place - position`, so a movement needs no
 * render. What the card shows sits in a memoised component of its own, apart from the changing
 * `isInFront`.
 */
import { memo, type ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { AnimatedView, type SharedValue, useAnimatedStyle } from '@/platform/motion'
import { drawnAt } from './places'
import { Reachable } from './Reachable'

interface ContentProps<Item> {
  item: Item
  index: number
  renderItem: (item: Item, index: number) => ReactElement
}

interface StackedCardProps<Item> extends ContentProps<Item> {
  place: number
  /** The place in front, with a fraction while the cards move. */
  position: SharedValue<number>
  inView: number
  exit: number
  isInFront: boolean
}

export function StackedCard<Item>(props: StackedCardProps<Item>) {
  const { place, position, inView, exit, isInFront, ...content } = props
  const style = useAnimatedStyle(() => drawnAt(place - position.value, inView, exit))
  return (
    <AnimatedView style={[StyleSheet.absoluteFill, style]}>
      <Reachable isReachable={isInFront}>
        <Content {...content} />
      </Reachable>
    </AnimatedView>
  )
}

/**
 * Is skipped while `item`, `index` and `renderItem` are identical, so a `renderItem` made anew on
 * each render undoes it. The cast brings back the type parameter that `memo` loses.
 */
const Content = memo(function Content<Item>({ item, index, renderItem }: ContentProps<Item>) {
  return renderItem(item, index)
}) as <Item>(props: ContentProps<Item>) => ReactElement
