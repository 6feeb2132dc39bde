import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { Easing, scheduleOnRN, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion'
import { SideDrag } from '../drag/SideDrag'
import { RowFrame } from './RowFrame'
import type { SwipeRowProps } from './types'

/** The row moves this much less than the finger. */
const FRICTION = 2
/** A swipe of more than this opens the row, or closes it again. */
const FAR = 40
const SETTLING = { duration: 220, easing: Easing.out(Easing.cubic) }

/** A row that is swiped to the left to reach its actions. Any press in it, on an action too, closes it again. */
export function SwipeRow({ ref, actions, isEnabled = true, children }: SwipeRowProps) {
  const [isOpen, setIsOpen] = useState(false)
  const width = useSharedValue(0)
  const openness = useSharedValue(0)
  const start = useSharedValue(0)

  const moveTo = (next: boolean) => {
    'worklet'
    openness.value = withTiming(next ? width.value : 0, SETTLING)
  }
  const setOpen = (next: boolean) => {
    setIsOpen(next)
    moveTo(next)
  }
  const close = useEffectEvent(() => setOpen(false))
  useEffect(() => {
    if (!isEnabled) close()
  }, [isEnabled])
  useImperativeHandle(ref, () => ({ close: () => setOpen(false) }))

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -openness.value }] }))
  return (
    <SideDrag
      isEnabled={isEnabled}
      onStart={() => {
        'worklet'
        start.value = openness.value
      }}
      onMove={(distance) => {
        'worklet'
        openness.value = Math.min(width.value, Math.max(0, start.value - distance / FRICTION))
      }}
      onEnd={(distance) => {
        'worklet'
        const wasOpen = start.value > width.value / 2
        const next = Math.abs(distance) > FAR ? distance < 0 : wasOpen
        moveTo(next)
        scheduleOnRN(setIsOpen, next)
      }}
    >
      <RowFrame
        {...{ actions, isEnabled, slide, isOpen, setOpen }}
        onActionsWidth={(measured) => {
          width.value = measured
        }}
      >
        {children}
      </RowFrame>
    </SideDrag>
  )
}
