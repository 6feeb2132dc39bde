/*
 * Draws the badges: one rosette as a frame, and a set of pictures made to lie on it. The pictures
 * are drawn around 0, 0 at about 100 across, and `badges` wraps each in a function that shrinks
 * and centres it. Nothing is drawn until a `draw` is called.
 */
import * as food from '../elements/foods.mjs'
import * as c from '../elements/palette.mjs'
import { circle, curve, fill, line, place, solid } from '../elements/shapes.mjs'
import { bowl, mortar, oilBottle, spoon } from '../elements/things.mjs'

/** A rosette. The badge's picture lies on its face, the count over the knot of its ribbon. */
function frame() {
  // Half of the 91 wide canvas; petals reach 40.6 from here, which leaves 0.9 free at the top.
  const [x, y] = [45.5, 41.5]
  const petals = Array.from({ length: 16 }, (_, index) => {
    // Steps of 22.5 degrees, clockwise from the top: index 0 lies at 45.5, 8.5 and index 4 at
    // 78.5, 41.5. Neighbours overlap, and all petals join the disc in one path, so they share a
    // single shade without seams.
    const angle = (index / 8) * Math.PI
    return circle(x + Math.sin(angle) * 33, y - Math.cos(angle) * 33, 7.6)
  }).join('')
  // Flipping mirrors the shade as well, so both tails are dark on their outer edge. They start at
  // 50, behind the face drawn over them.
  const tail = (flip) => place(solid('M2 56L22 50L35 89L21 87.5L12 98.5Z', c.brick, { shade: [-4, 0] }), x, 0, { flip })
  return (
    tail(true) +
    tail(false) +
    solid(circle(x, y, 34) + petals, c.rust, { shade: [-2, -2.4] }) +
    solid(circle(x, y, 32.5), c.gold, { shade: [-1.2, -1.4] }) +
    solid(circle(x, y, 28.5), { base: c.cream.light, dark: c.cream.dark }, { shade: [1.4, 1.7] })
  )
}

/** A little of everything, seen from above. */
const plate = () =>
  solid(circle(0, 0, 50), c.sea, { shade: [-4, -4] }) +
  solid(circle(0, 0, 41), c.white, { shade: [2, 2.5] }) +
  [
    [-24, -14, 10],
    [-12, -25, 10],
    [-9, -10, 9],
  ]
    .map(([x, y, r]) => solid(circle(x, y, r), c.leaf, { shade: [-2.5, -2.5] }))
    .join('') +
  [
    [9, -32, 17, -5],
    [19, -27, 26, -3],
  ]
    .map(
      ([x1, y1, x2, y2]) =>
        line(`M${x1} ${y1}L${x2} ${y2}`, c.carrot.dark, 10) +
        line(`M${x1 - 1} ${y1}L${x2 - 1} ${y2}`, c.carrot.base, 7.5),
    )
    .join('') +
  solid(
    curve([
      [-32, 8],
      [-14, 2],
      [1, 8],
      [3, 22],
      [-8, 32],
      [-25, 26],
    ]),
    c.grain,
    {
      shade: [-3, -3],
      on: fill(circle(-20, 12, 2.4) + circle(-9, 10, 2.4) + circle(-14, 20, 2.4) + circle(-4, 20, 2.4), c.grain.light),
    },
  ) +
  solid(circle(20, 18, 13), c.milk, { shade: [-2.5, -2.5] }) +
  solid(circle(19, 17, 6.5), c.gold, { shade: [-1.5, -1.5] })

/** The road up the hill, and the flag on its top. */
const hill = () =>
  line('M2-6V-45', c.bark.base, 5.5) +
  solid('M5-48L39-36C42-35 42-32 39-31L5-19Z', c.tomato, { shade: [-3, -3] }) +
  solid('M-49 32C-42 6-24-14 2-14C30-14 43 8 49 32C38 44 20 49 0 49C-20 49-38 44-49 32Z', c.leaf, {
    shade: [-6, -3],
    on: fill('M-1-16C-12-2 17 4 6 17C-4 27-22 32-20 54H16C12 38 33 29 26 13C21 2 3-2 7-16Z', c.kernel.light),
  })

/** Shown 34 to 50 high, so each is one clear thing, as large as it goes. */
const pictures = {
  allergens: () =>
    place(food.peanut(), -12, -8, { scale: 0.94 }) + place(food.halfEgg(), 20, 13, { scale: 0.96, turn: 12 }),
  foods: () =>
    place(spoon(c.gold, c.avocado), 23, -16, { turn: 32, scale: 0.92 }) +
    place(bowl(c.sea, c.carrot), -2, 10, { scale: 1.12 }),
  'food-types': plate,
  path: hill,
  // These scales even out drawings of different size and multiply with the 0.52 below: the apple
  // ends at 1.26 × 0.52, about 0.66.
  legume: () => place(food.peas(), 0, 1, { scale: 1.1, turn: -18 }),
  fruit: () => place(food.apple(), 0, 0, { scale: 1.26 }),
  grain: () => place(food.wheat(), 0, 0, { scale: 1.14 }),
  meat: () => place(food.drumstick(), 0, 0, { scale: 1.14 }),
  condiment: () => place(oilBottle(), 0, 1, { scale: 1.1 }),
  vegetable: () => place(food.broccoli(), 0, 0, { scale: 1.2 }),
  fungi: () => place(food.mushroom(), 0, -1, { scale: 1.16 }),
  spices: () => place(mortar(), 0, 1, { scale: 1.06 }),
}

/**
 * 0.52 maps the square of 100 onto the 52 wide canvas, so the plate, with its radius of 50, just
 * touches the edges.
 */
export const badges = {
  'badges/frame.png': { width: 91, height: 100, scale: 4, draw: frame },
  ...Object.fromEntries(
    Object.entries(pictures).map(([name, draw]) => [
      `badges/${name}.png`,
      { width: 52, height: 52, draw: () => place(draw(), 26, 26, { scale: 0.52 }) },
    ]),
  ),
}
