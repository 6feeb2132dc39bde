/*
 * Lays babies out in a row that snaps from one to the next, full size at rest and shrunk beside
 * it. The row reports the index where it stops: that sets `current`, from which the scales follow,
 * and is passed on to the caller. A tap goes another way, from the item straight to `onItemPress`.
 */
import { type Ref, useState } from 'react'
import type { BabyRecord } from '@/model/babies'
import { getScreenWidth } from '@/platform'
import { AnimatedView, transition } from '@/platform/motion'
import { type SnapHandle, SnapRow } from '@/ui/rows'
import { BabyItem } from './BabyItem'

interface BabiesCarouselProps {
  ref?: Ref<SnapHandle>
  babies?: readonly string[]
  onItemPress?: (baby: BabyRecord) => void
  onSnapToItem?: (index: number) => void
  firstItem?: number
  itemWidth?: number
  inactiveSlideScale?: number
}

const ITEM = 1 / 3

/** Babies side by side; the one at rest in the middle is drawn larger than its neighbours. */
export const BabiesCarousel = (props: BabiesCarouselProps) => {
  const { ref, babies = [], onItemPress = () => {}, onSnapToItem, firstItem = 0, inactiveSlideScale = 0.85 } = props
  const [width] = useState(getScreenWidth)
  const { itemWidth = width * ITEM } = props
  // Lets the first and the last baby reach the middle too: on a width of 390 an item takes 130,
  // which leaves (390 - 130) / 2 = 130 on either side.
  const beside = (width - itemWidth) / 2
  // `firstItem` counts at the first render only; afterwards the row's reports move it.
  const [current, setCurrent] = useState(firstItem)

  return (
    <SnapRow
      ref={ref}
      interval={itemWidth}
      firstItem={firstItem}
      paddingLeft={beside}
      paddingRight={beside}
      onSnapToItem={(index) => {
        setCurrent(index)
        onSnapToItem?.(index)
      }}
    >
      {babies.map((babyId, index) => (
        <AnimatedView
          key={babyId}
          style={[growing, { width: itemWidth, transform: [{ scale: index === current ? 1 : inactiveSlideScale }] }]}
        >
          <BabyItem babyId={babyId} onPress={onItemPress} />
        </AnimatedView>
      ))}
    </SnapRow>
  )
}

const growing = transition(150, 'transform')
