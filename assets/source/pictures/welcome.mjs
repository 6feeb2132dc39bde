/*
 * Builds the illustration of the welcome screen as one string of SVG pieces, stored under its
 * output file name with its size. The draw function joins the pieces in painting order, so what
 * comes later lies on top: the cream cloud, the ground cut to its outline, the twigs, the arc of
 * foods and last the baby in the high chair.
 */
import { avocado, broccoli, carrot, egg, strawberry } from '../elements/foods.mjs'
import * as c from '../elements/palette.mjs'
import { babyFace } from '../elements/people.mjs'
import { highChairBaby } from '../elements/scenes.mjs'
import { avocadoSpear, stick } from '../elements/servings.mjs'
import { curve, fill, ground, inside, place } from '../elements/shapes.mjs'
import { bowl, twig } from '../elements/things.mjs'

/**
 * The points mirror each other around x = 172, half of the 344 width: 262 and 82 both lie 90 away.
 * Move them in pairs to keep the cloud even.
 */
const cloud = curve([
  [172, 8],
  [262, 22],
  [322, 88],
  [334, 184],
  [318, 282],
  [256, 344],
  [172, 354],
  [88, 344],
  [26, 282],
  [10, 184],
  [22, 88],
  [82, 22],
])

export const welcome = {
  'welcome-screens/welcome-new-screen.png': {
    width: 344,
    height: 364,
    draw: () =>
      fill(cloud, c.cream.base) +
      inside(cloud, ground(172, 342, 100, 8)) +
      place(twig(c.leaf, 70), 46, 296, { turn: -16 }) +
      place(twig(c.leaf, 70), 298, 296, { turn: 16 }) +
      place(carrot(), 44, 138, { turn: -24, scale: 0.52 }) +
      place(strawberry(), 92, 72, { turn: -12, scale: 0.5 }) +
      place(avocado(), 172, 44, { turn: 10, scale: 0.52 }) +
      place(egg(), 252, 72, { turn: 8, scale: 0.54 }) +
      place(broccoli(), 300, 138, { turn: 14, scale: 0.52 }) +
      place(
        highChairBaby({
          skin: c.skins.honey,
          face: babyFace({
            skin: c.skins.honey,
            hair: c.hairs.brown,
            style: 'short',
            eye: 'happy',
            mouth: 'open',
            crumbs: true,
          }),
          onTray:
            place(bowl(c.tomato, c.carrot), 0, 40, { scale: 0.7 }) +
            place(avocadoSpear(), 94, 55, { scale: 0.66, turn: 90 }) +
            place(stick(c.carrot), -88, 58, { scale: 0.74, turn: 90 }) +
            place(stick(c.leaf), -84, 49, { scale: 0.74, turn: 94 }),
        }),
        172,
        194,
      ),
  },
}
