/*
 * Builds three backdrop pictures for the home screen. Each entry is keyed by its output path and
 * pairs a fixed size with a `draw` function, so no markup is made until `draw` is called. The
 * shape helpers return strings that are joined with `+`, and what comes later in the string is
 * painted over what came before.
 */
import * as food from '../elements/foods.mjs'
import * as c from '../elements/palette.mjs'
import { circle, curve, fill, place } from '../elements/shapes.mjs'
import { calendar, twig } from '../elements/things.mjs'

export const home = {
  /** A white veil covers all but the right fifth. */
  'home/quote-bg.png': {
    width: 350,
    height: 256,
    // Rows are drawing function, x, y and turn, with one scale of 0.52 for all. The columns run
    // from right to left: the right fifth starts at x 280, so the column at 318 to 326 (carrot,
    // avocado, tomato, banana) is the one left clear.
    draw: () =>
      fill('M0 0H350V256H0Z', c.cream.base) +
      [
        [food.carrot, 318, 30, 24],
        [food.peas, 262, 26, -14],
        [food.strawberry, 268, 92, -12],
        [food.avocado, 326, 104, 14],
        [food.blueberries, 262, 162, 0],
        [food.tomato, 322, 172, 10],
        [food.broccoli, 270, 228, -8],
        [food.banana, 322, 228, 6],
        [food.pear, 204, 58, 12],
        [food.egg, 206, 128, -8],
        [food.apple, 204, 200, 8],
        [food.wheat, 146, 28, -14],
        [food.beet, 148, 96, 10],
        [food.fish, 146, 164, -8],
        [food.pistachio, 148, 228, 0],
        [food.yogurt, 90, 58, -8],
        [food.sweetPotato, 88, 130, 14],
        [food.shrimp, 90, 198, -12],
        [food.hazelnut, 32, 28, 0],
        [food.soy, 32, 96, 8],
        [food.peanut, 32, 164, 0],
        [food.dairy, 32, 228, 0],
      ]
        .map(([draw, x, y, turn]) => place(draw(), x, y, { turn, scale: 0.52 }))
        .join(''),
  },
  'home/gradient-banner.png': {
    width: 350,
    height: 220,
    // Both curves run on to x 380 and y 240, past the 350 by 220 frame, so their straight sides
    // fall outside the picture.
    draw: () =>
      fill('M0 0H350V220H0Z', c.cream.base) +
      fill(
        curve([
          [210, 240],
          [190, 150],
          [250, 96],
          [330, 60],
          [380, 20],
          [380, 240],
        ]),
        c.kernel.light,
        0.9,
      ) +
      fill(
        curve([
          [250, 240],
          [240, 180],
          [290, 140],
          [350, 120],
          [380, 110],
          [380, 240],
        ]),
        c.gold.light,
        0.42,
      ) +
      fill(circle(28, 8, 54), c.cream.light, 0.8),
  },
  /** Stands in the banner's lower right corner. */
  'home/banner-calendar.png': {
    width: 120,
    height: 110,
    // The twig comes first so that the calendar hides its foot; the two foods come last and
    // overlap the calendar's lower corners.
    draw: () =>
      place(twig(c.leaf, 56), 92, 100, { turn: 12, scale: 0.9 }) +
      place(calendar(), 56, 52, { scale: 0.94, turn: -5 }) +
      place(food.carrot(), 96, 84, { scale: 0.44, turn: 18 }) +
      place(food.strawberry(), 20, 92, { scale: 0.32, turn: -12 }),
  },
}
