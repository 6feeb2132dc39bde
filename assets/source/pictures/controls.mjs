/*
 * Describes small icons as records of size and `draw`, each one stroked path on a grid of 24.
 */
import { line } from '../elements/shapes.mjs'

/** Black on nothing: whoever shows them tints them. */
const sign = (path) => ({ width: 24, height: 24, scale: 3, draw: () => line(path, '#000000', 2) })
/**
 * Kept open to additions: `view.png` appends the iris to this path.
 */
const eye = 'M2 12C4 7.5 7.5 5 12 5C16.5 5 20 7.5 22 12C20 16.5 16.5 19 12 19C7.5 19 4 16.5 2 12Z'

export const controls = {
  'check.png': { width: 24, height: 24, scale: 3, draw: () => line('M5 12.5L10 17.5L19.5 7', '#000000', 3) },
  'view.png': sign(`${eye}M9 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0`),
  'hidden.png': sign('M2 10C4 14.5 7.5 17 12 17C16.5 17 20 14.5 22 10M12 17V20.5M6 15.5L4.3 18.3M18 15.5L19.7 18.3'),
}
