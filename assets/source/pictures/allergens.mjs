import * as foods from '../elements/foods.mjs'
import { place } from '../elements/shapes.mjs'

const names = [
  'egg',
  'peanut',
  'sesame',
  'soy',
  'fish',
  'almond',
  'cashew',
  'walnut',
  'pecan',
  'hazelnut',
  'dairy',
  'wheat',
]

/** Without a background: the rows that show them have their own. */
export const allergens = Object.fromEntries(
  names.map((name) => [
    `allergens/${name}.png`,
    { width: 120, height: 120, draw: () => place(foods[name](), 60, 60, { scale: 1.04 }) },
  ]),
)
