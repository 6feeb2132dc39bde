import * as food from '../elements/foods.mjs'
import { place } from '../elements/shapes.mjs'

const rows = [
  [food.pear, food.fish],
  [food.tomato, food.peanut],
  [food.yogurt, food.beet],
  [food.banana, food.shrimp],
  [food.apple, food.sweetPotato],
]

/** A procession of first foods: two to a picture, evenly spaced also from one picture to the next. */
export const logos = Object.fromEntries(
  rows.map(([first, second], index) => [
    `onboarding-logos/Intro${index + 1}.png`,
    {
      width: 138,
      height: 60,
      draw: () => place(first(), 27, 30, { scale: 0.53 }) + place(second(), 111, 30, { scale: 0.53 }),
    },
  ]),
)
