import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { CardStackProps } from './types'

/**
 * Which card lies in front. The cards lie at places on an endless line: `settled` is the one where the stack last came
 * to rest, and while the list changes, the card at that place stays the same if it can.
 */
export function useFront<Item>({ items, keyOf, onSnapToItem }: CardStackProps<Item>, settled: number) {
  const [front, setFront] = useState<{ place: number; index: number; key?: string; isReturning: boolean }>({
    place: 0,
    index: 0,
    isReturning: false,
  })
  const { place, key, isReturning } = front
  const count = items.length
  const isSame = (item?: Item) => item !== undefined && keyOf(item) === key
  const found = isSame(items[front.index]) ? front.index : items.findIndex(isSame)
  const index = found < 0 ? Math.max(0, Math.min(front.index, count - 1)) : found

  const indexAt = (other: number) => {
    const steps = other - place
    return isReturning && steps === -1 ? 0 : (((index + steps) % count) + count) % count
  }

  if (settled !== place && count > 0) {
    const next = indexAt(settled)
    const item = items[next]
    // At the beginning of the list stays what comes first in it.
    setFront({ place: settled, index: next, key: next > 0 && item ? keyOf(item) : undefined, isReturning: false })
  }

  const report = useEffectEvent(() => onSnapToItem?.(index))
  const reported = useRef(place)
  useEffect(() => {
    if (reported.current === place) return
    reported.current = place
    report()
  }, [place])

  return {
    place,
    index,
    indexAt,
    /** Lays the first card before the one in front, however far it is, for a single step back. */
    isReturning,
    layFirstBefore: () => setFront((now) => ({ ...now, isReturning: index > 0 })),
  }
}
