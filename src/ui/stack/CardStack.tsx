/*
 * Lays the cards at whole numbers on an endless line and slides `position` along it. A step or a
 * swipe sets `target` and animates `position` there; only when that ends does `settled` follow in
 * React, and `useFront` then picks the new front card. A new movement settles the old target
 * first, so the cards around it are there before they are needed.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { Easing, scheduleOnRN, useSharedValue, withTiming } from '@/platform/motion'
import { useHasRest } from '../hooks/useHasRest'
import { cardsInView, placeAfter } from './places'
import { StackedCard } from './StackedCard'
import { StackFrame } from './StackFrame'
import type { CardStackProps } from './types'
import { useFront } from './useFront'

const SETTLING = { duration: 320, easing: Easing.out(Easing.cubic) }
const MARGIN = 20

/**
 * Cards on top of each other that never end: after the last comes the first again. Nothing is drawn anew while they
 * move; only at rest the next one is laid under.
 */
export function CardStack<Item>(props: CardStackProps<Item>) {
  const { ref, label, items, keyOf, renderItem, width, height } = props
  const [settled, setSettled] = useState(0)
  const front = useFront(props, settled)
  const position = useSharedValue(0)
  const target = useSharedValue(0)
  const start = useSharedValue(0)
  const inView = cardsInView(items.length)
  // A card `width` wide clears the margins on both sides too: 350 gives 390.
  const exit = width + 2 * MARGIN
  const hasRest = useHasRest()

  // An interrupted movement ends with `isFinished` false and settles nothing, so whoever
  // interrupts it has to.
  const moveTo = (place: number) => {
    'worklet'
    target.value = place
    position.value = withTiming(place, SETTLING, (isFinished) => {
      if (isFinished) scheduleOnRN(setSettled, place)
    })
  }
  const step = (by: 1 | -1) => {
    setSettled(target.value)
    moveTo(target.value + by)
  }

  useImperativeHandle(ref, () => ({ resetToFirst: front.layFirstBefore }))
  const comeBack = useEffectEvent(() => moveTo(front.place - 1))
  useEffect(() => {
    if (front.isReturning) comeBack()
  }, [front.isReturning])

  // Stands below the hooks, which must run on every render, even with an empty list.
  if (items.length === 0) return null
  // One more on either side for whoever swipes, once the others show.
  const places = Array.from({ length: inView + 2 }, (_, index) => front.place + inView - index)
  // With three in view and the front at 0, `places` is 3, 2, 1, 0, -1 and the slice 2, 1, 0. The
  // farthest comes first, so that nearer cards are painted over it.
  const drawn = hasRest ? places : places.slice(1, -1)
  return (
    <StackFrame
      label={label}
      position={translate('spoken.position', { position: front.index + 1, count: items.length })}
      onStep={items.length > 1 ? step : undefined}
      onStart={() => {
        'worklet'
        scheduleOnRN(setSettled, target.value)
        start.value = position.value
      }}
      onMove={(distance) => {
        'worklet'
        // Of an `exit` of 390, a distance of -39 moves the stack on by 0.1.
        const moved = start.value - distance / exit
        position.value = Math.min(target.value + 1, Math.max(target.value - 1, moved))
      }}
      onEnd={(_, speed) => {
        'worklet'
        moveTo(placeAfter(target.value, position.value, speed))
      }}
    >
      <View style={[{ width, height }, inView === 1 ? styles.centred : styles.aside]}>
        {drawn.map((place) => {
          // Of two items, places 0 and 2 show the same one, so the key below needs the place as
          // well.
          const index = front.indexAt(place)
          const item = items[index]
          return (
            item !== undefined && (
              <StackedCard
                key={`${place} ${keyOf(item)}`}
                {...{ item, index, renderItem, place, position, inView, exit }}
                isInFront={place === front.place}
              />
            )
          )
        })}
      </View>
    </StackFrame>
  )
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  // With the cards that peep out behind the front one, the stack fills the width.
  aside: { marginLeft: MARGIN },
})
