/** From one card in the stack to the one behind it. */
const INTERVAL = 18
const SHRINKING = 0.04
/** Degrees by which a card tilts on its way out. */
const TILT = 6

/** How many cards of a list can be seen at once, the front one included. */
export const cardsInView = (count: number) => (count > 4 ? 4 : count === 2 ? 2 : Math.max(1, count - 1))

/**
 * How a card is drawn `behind` places behind the front. Below 0 it has left to the left, at -1 it is gone, `exit` points
 * away.
 */
export function drawnAt(behind: number, inView: number, exit: number) {
  'worklet'
  const last = inView - 1
  const depth = Math.min(Math.max(behind, 0), last)
  const away = Math.min(behind, 0)
  return {
    opacity: Math.min(1, Math.max(0, inView - behind)),
    transform: [
      { translateX: depth * INTERVAL + away * exit },
      { scale: 1 - depth * SHRINKING },
      { rotateZ: `${away * TILT}deg` },
    ],
  }
}

/** The place where a swipe ends that has let go at `position`: one card on or back from `rest`, or there again. */
export function placeAfter(rest: number, position: number, speed: number) {
  'worklet'
  const isFast = Math.abs(speed) > 0.5
  const step = isFast ? -Math.sign(speed) : Math.round((position - rest) * 1.6)
  return rest + Math.min(1, Math.max(-1, step))
}
