export type Spot = {
  parentElement: Spot | null
  contains(other: Spot): boolean
  getBoundingClientRect(): { height: number }
}
type Tap = { timestamp: number; pageX: number; pageY: number }

/** Two taps as close as this in time and place are a double tap. */
const HURRY_MS = 300
const NEAR = 24

/** No control is higher; what holds one may be. */
const CONTROL = 100

/** The control around the icon or word that was hit. */
function controlAround(hit: Spot): Spot {
  const { parentElement: parent } = hit
  return parent && parent.getBoundingClientRect().height <= CONTROL ? controlAround(parent) : hit
}

/**
 * The second tap of a hurried parent belongs to what the first one hit. When that has made way for another page, a sheet
 * or a message, the tap would press whatever has come up in its place.
 */
export function strayTaps(): (tap: Tap, hit: Spot | null) => boolean {
  let first: (Tap & { control: Spot }) | undefined
  return ({ timestamp, pageX, pageY }, hit) => {
    if (!hit) return false
    const isSecond =
      first && timestamp - first.timestamp < HURRY_MS && Math.hypot(pageX - first.pageX, pageY - first.pageY) < NEAR
    if (first && isSecond) return !first.control.contains(hit)
    first = { timestamp, pageX, pageY, control: controlAround(hit) }
    return false
  }
}
