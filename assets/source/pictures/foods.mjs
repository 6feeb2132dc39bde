import * as c from '../elements/palette.mjs'
import { circle, fill, ground, place } from '../elements/shapes.mjs'
import { bowl, steam } from '../elements/things.mjs'

export const foods = {
  /** Shown in circles, tall tiles and wide heads: all that matters lies in the middle. */
  'food-icon-placeholder.png': {
    width: 320,
    height: 260,
    draw: () =>
      fill('M0 0H320V260H0Z', c.cream.base) +
      fill(circle(160, 130, 104), c.cream.light) +
      ground(160, 182, 62, 7) +
      place(steam(c.kernel.dark), 160, 78, { scale: 0.8 }) +
      place(bowl(c.sea, c.carrot), 160, 138, { scale: 1.42 }),
  },
}
