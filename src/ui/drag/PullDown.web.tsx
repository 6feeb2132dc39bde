/*
 * Calls the same `onPull` for a press on its children and for a downward drag over them.
 */
import { useRef } from 'react'
import { Pressable } from 'react-native'
import type { PullDownProps } from './types'
import { useDrag } from './useDrag.web'

export function PullDown({ label, onPull, children }: PullDownProps) {
  const area = useRef<HTMLDivElement>(null)
  useDrag(area, {
    axis: 'y',
    canFollow: (_, distance) => distance > 0,
    onMove: () => {},
    // The distance counts from where the drag was recognized, so a finger that returns there or
    // higher pulls nothing.
    onEnd: (distance) => distance > 0 && onPull(),
  })
  return (
    <div ref={area} style={{ display: 'flex', flexDirection: 'column', touchAction: 'none' }}>
      <Pressable accessibilityRole="button" aria-label={label} onPress={onPull}>
        {children}
      </Pressable>
    </div>
  )
}
