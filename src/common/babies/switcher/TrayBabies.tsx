/*
 * Keeps the carousel and the active baby in step, both ways: a stop dispatches the baby found at
 * that index, and a change of `activeIndex` moves the row there.
 */
import { useEffect, useRef } from 'react'
import { setActiveBabyId } from '@/core/session'
import { useAppDispatch } from '@/core/store'
import type { SnapHandle } from '@/ui/rows'
import { BabiesCarousel } from './BabiesCarousel'
import type { TrayBabiesProps } from './trayBabiesProps'

/** A baby that comes to rest in the middle is active at once, without a tap. */
export const TrayBabies = ({ babies, activeIndex, onItemPress }: TrayBabiesProps) => {
  const dispatch = useAppDispatch()
  const carousel = useRef<SnapHandle>(null)
  useEffect(() => {
    // At -1 the row stays where it is; `firstItem` has begun it at 0.
    if (activeIndex >= 0) carousel.current?.snapToItem(activeIndex)
  }, [activeIndex])
  return (
    <BabiesCarousel
      ref={carousel}
      babies={babies}
      firstItem={Math.max(0, activeIndex)}
      onItemPress={onItemPress}
      onSnapToItem={(index) => {
        // An index outside the list yields no id and changes nothing.
        const babyId = babies[index]
        if (babyId) dispatch(setActiveBabyId(babyId))
      }}
    />
  )
}
