import { useCallback, useEffect, useRef } from 'react'
import type { NativeScrollEvent } from 'react-native'

/** What a scroll event tells of the list's position. */
export type ScrollReport = {
  nativeEvent: Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>
}

/** Shorter movements are a finger at rest. */
const DISTANCE = 8

/**
 * A handler of scroll events that reports each change of direction: `onDown` when the list moves on, `onUp` when it
 * comes back. Where it isn't enabled it calls `onReset` and `onUp`, so that what was hidden shows again. Lists that
 * share one header pass the same flag: whether the list used last moved the header.
 */
export function useScrollDirection(
  onDown: () => void,
  onUp: () => void,
  isEnabled: boolean,
  onReset?: () => void,
  lastTabHadAnimation?: boolean,
  setLastTabHadAnimation?: (hadAnimation: boolean) => void,
) {
  const calls = useRef({ onDown, onUp, onReset })
  const turn = useRef({ offset: 0, direction: 'up' as 'up' | 'down', room: 0 })
  useEffect(() => {
    calls.current = { onDown, onUp, onReset }
  })

  const reset = useCallback(() => {
    turn.current = { offset: 0, direction: 'up', room: 0 }
    calls.current.onReset?.()
    calls.current.onUp()
  }, [])

  useEffect(() => {
    if (!isEnabled) reset()
  }, [isEnabled, reset])

  return useCallback(
    ({ nativeEvent }: ScrollReport) => {
      if (lastTabHadAnimation !== undefined && lastTabHadAnimation !== isEnabled) {
        setLastTabHadAnimation?.(isEnabled)
        if (!isEnabled) reset()
      }
      if (!isEnabled) return

      // Beyond either end the list springs back by itself.
      const room = nativeEvent.layoutMeasurement.height
      const end = Math.max(0, nativeEvent.contentSize.height - room)
      const offset = Math.min(Math.max(0, nativeEvent.contentOffset.y), end)
      const last = turn.current
      // A header that comes or goes changes the list's room and moves its end without a finger; not its beginning.
      if (last.room && last.room !== room && offset > 0) {
        turn.current = { ...last, offset, room }
        return
      }
      const moved = offset - last.offset
      if (Math.abs(moved) < DISTANCE && offset > 0) return
      const direction = moved > 0 ? 'down' : 'up'
      turn.current = { offset, direction, room }
      if (direction === last.direction) return
      if (direction === 'down') calls.current.onDown()
      else calls.current.onUp()
    },
    [isEnabled, lastTabHadAnimation, setLastTabHadAnimation, reset],
  )
}
