/*
 * Turns touch and mouse events on an element into one vertical drag. A press is only remembered at
 * first; once it has moved far enough, its direction and `canFollow` decide whether it becomes a
 * drag or is dropped until the next press. From then on each move is passed to `onMove`, and the
 * release to `onEnd` with distance and speed.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react'

type Drag = {
  /** Whether the sheet may follow a pull that began on `target` and goes `down` points. */
  canFollow: (target: Element, down: number) => boolean
  onMove: (down: number) => void
  /** `speed` in points a millisecond. */
  onEnd: (down: number, speed: number) => void
}

/**
 * Points of movement below which a press still counts as a tap.
 */
const START = 6

/** Follows fingers and the mouse on an element, and leaves taps, sideways swipes and scrolling alone. */
export function useDrag(ref: RefObject<HTMLElement | null>, drag: Drag) {
  // Effect events see the latest callbacks, so the listeners needn't be attached anew on each
  // render, which would lose a drag under way.
  const canFollow = useEffectEvent(drag.canFollow)
  const onMove = useEffectEvent(drag.onMove)
  const onEnd = useEffectEvent(drag.onEnd)

  useEffect(() => {
    const element = ref.current
    if (!element) return
    let start: { x: number; y: number; target: Element } | undefined
    let last = { y: 0, time: 0, speed: 0 }
    let isFollowing = false

    const begin = (x: number, y: number, target: EventTarget | null) => {
      start = target instanceof Element ? { x, y, target } : undefined
      last = { y, time: performance.now(), speed: 0 }
      isFollowing = false
    }
    const move = (x: number, y: number) => {
      if (!start) return false
      const down = y - start.y
      const across = Math.abs(x - start.x)
      if (!isFollowing) {
        if (Math.max(across, Math.abs(down)) < START) return false
        // Decided once for each press: 4 across and 7 down may follow, 9 across and 7 down is
        // dropped, even if it turns downwards later.
        if (across > Math.abs(down) || !canFollow(start.target, down)) {
          start = undefined
          return false
        }
        isFollowing = true
      }
      const time = performance.now()
      // Speed of the last step alone: 8 points in 16 ms gives 0.5, negative when going up. The
      // minimum of 1 ms avoids a division by zero.
      last = { y, time, speed: (y - last.y) / Math.max(1, time - last.time) }
      onMove(down)
      return true
    }
    const end = () => {
      if (start && isFollowing) onEnd(last.y - start.y, last.speed)
      start = undefined
    }

    const touchStart = ({ touches: [touch], target }: TouchEvent) =>
      touch && begin(touch.clientX, touch.clientY, target)
    const touchMove = (event: TouchEvent) => {
      const [touch] = event.touches
      if (touch && move(touch.clientX, touch.clientY) && event.cancelable) event.preventDefault()
    }
    const mouseDown = (event: MouseEvent) => {
      const isText = event.target instanceof Element && event.target.closest('input, textarea')
      // A mouse drag in a text field selects text, so it is left alone.
      if (event.button === 0 && !isText) begin(event.clientX, event.clientY, event.target)
    }
    const mouseMove = (event: MouseEvent) => {
      if (move(event.clientX, event.clientY)) event.preventDefault()
    }
    const swallow = (event: Event) => event.stopPropagation()
    const mouseUp = () => {
      // Has to be checked before `end`, which clears `start`.
      if (isFollowing && start) {
        // The click that follows would press whatever the drag began on.
        window.addEventListener('click', swallow, { capture: true, once: true })
        // If no click follows, the listener must go, or it would swallow the next real one.
        setTimeout(() => window.removeEventListener('click', swallow, { capture: true }))
      }
      end()
    }

    element.addEventListener('touchstart', touchStart, { passive: true })
    // Not passive, because `preventDefault` has to stop the browser from scrolling during a drag.
    element.addEventListener('touchmove', touchMove, { passive: false })
    element.addEventListener('touchend', end)
    element.addEventListener('touchcancel', end)
    element.addEventListener('mousedown', mouseDown)
    // On the window, since the mouse may leave the element during a drag; touch events keep going
    // to the element they began on.
    window.addEventListener('mousemove', mouseMove)
    window.addEventListener('mouseup', mouseUp)
    return () => {
      element.removeEventListener('touchstart', touchStart)
      element.removeEventListener('touchmove', touchMove)
      element.removeEventListener('touchend', end)
      element.removeEventListener('touchcancel', end)
      element.removeEventListener('mousedown', mouseDown)
      window.removeEventListener('mousemove', mouseMove)
      window.removeEventListener('mouseup', mouseUp)
    }
  }, [ref])
}
