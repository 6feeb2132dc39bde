import { cream } from './palette.mjs'
import { curve, fill, inside } from './shapes.mjs'

const outline = [
  [0.5, 0.01],
  [0.76, 0.045],
  [0.945, 0.24],
  [0.985, 0.5],
  [0.935, 0.77],
  [0.76, 0.955],
  [0.5, 0.99],
  [0.24, 0.955],
  [0.065, 0.77],
  [0.015, 0.5],
  [0.055, 0.24],
  [0.24, 0.045],
]

/**
 * A scene in front of a soft cloud. People may rise above it; below its middle the cloud's edge ends them, so that
 * nobody is cut off by the picture's own. `from` leaves room above.
 */
export function cloud(width, height, content, { from = 0 } = {}) {
  const path = curve(outline.map(([x, y]) => [x * width, from + y * (height - from)]))
  const middle = (from + height) / 2
  return fill(path, cream.base) + inside(`M0 0H${width}V${middle}H0Z${path}`, content)
}
