import { type RefObject, useEffect, useEffectEvent } from 'react'

interface Drag {
  /** What is followed; the rest is left to the browser. */
  axis: 'x' | 'y'
  /** Whether a pull that began on `target` and has come this far is followed; every one unless told otherwise. */
  canFollow?: (target: Element, distance: number) => boolean
  onStart?: () => void
  /** `distance` grows to the right and down. */
  onMove: (distance: number) => void
  /** `speed` in points a millisecond. */
  onEnd: (distance: number, speed: number) => void
}

/** Below this a finger may still mean to press. */
const START = 10

/** Follows fingers and the mouse on an element along one axis, and leaves taps, swipes across it and scrolling alone. */
export function useDrag(ref: RefObject<HTMLElement | null>, drag: Drag) {
  const { axis } = drag
  const canFollow = useEffectEvent((target: Element, distance: number) => drag.canFollow?.(target, distance) ?? true)
  const onStart = useEffectEvent(() => drag.onStart?.())
  const onMove = useEffectEvent(drag.onMove)
  const onEnd = useEffectEvent(drag.onEnd)

  useEffect(() => {
    const element = ref.current
    if (!element) return
    let start: { x: number; y: number; target: Element } | undefined
    let last = { distance: 0, time: 0, speed: 0 }
    let isFollowing = false

    const begin = (x: number, y: number, target: EventTarget | null) => {
      start = target instanceof Element ? { x, y, target } : undefined
      last = { distance: 0, time: performance.now(), speed: 0 }
      isFollowing = false
    }
    const move = (x: number, y: number) => {
      if (!start) return false
      const [distance, across] = axis === 'x' ? [x - start.x, y - start.y] : [y - start.y, x - start.x]
      if (!isFollowing) {
        if (Math.max(Math.abs(across), Math.abs(distance)) < START) return false
        if (Math.abs(across) > Math.abs(distance) || !canFollow(start.target, distance)) {
          start = undefined
          return false
        }
        // What follows begins to move from where it lies.
        start = { ...start, x, y }
        isFollowing = true
        // A mouse would mark the texts that it comes by.
        element.style.userSelect = 'none'
        // Lets go of the button that the pull began on, which would stay pressed.
        element.dispatchEvent(new FocusEvent('blur'))
        onStart()
        return true
      }
      const time = performance.now()
      last = { distance, time, speed: (distance - last.distance) / Math.max(1, time - last.time) }
      onMove(distance)
      return true
    }
    const end = () => {
      if (start && isFollowing) {
        element.style.userSelect = ''
        onEnd(last.distance, last.speed)
      }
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
      if (event.button === 0 && !isText) begin(event.clientX, event.clientY, event.target)
    }
    const mouseMove = (event: MouseEvent) => {
      // The button was let go where the page can't hear it, such as outside the window.
      if (start && event.buttons === 0) return end()
      if (move(event.clientX, event.clientY)) event.preventDefault()
    }
    const swallow = (event: Event) => event.stopPropagation()
    const mouseUp = () => {
      if (isFollowing && start) {
        // The click that follows would press whatever the drag began on.
        window.addEventListener('click', swallow, { capture: true, once: true })
        setTimeout(() => window.removeEventListener('click', swallow, { capture: true }))
      }
      end()
    }
    // Pictures and selected text would be dragged away by themselves, and the mouse's moves with them.
    const keep = (event: Event) => event.preventDefault()

    element.addEventListener('touchstart', touchStart, { passive: true })
    element.addEventListener('touchmove', touchMove, { passive: false })
    element.addEventListener('touchend', end)
    element.addEventListener('touchcancel', end)
    element.addEventListener('mousedown', mouseDown)
    element.addEventListener('dragstart', keep)
    window.addEventListener('mousemove', mouseMove)
    window.addEventListener('mouseup', mouseUp)
    return () => {
      element.removeEventListener('touchstart', touchStart)
      element.removeEventListener('touchmove', touchMove)
      element.removeEventListener('touchend', end)
      element.removeEventListener('touchcancel', end)
      element.removeEventListener('mousedown', mouseDown)
      element.removeEventListener('dragstart', keep)
      window.removeEventListener('mousemove', mouseMove)
      window.removeEventListener('mouseup', mouseUp)
    }
  }, [ref, axis])
}
