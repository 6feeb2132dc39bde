/*
 * Draws foods, each exported function taking no arguments and returning a string of markup with
 * fixed coordinates, painted from back to front. Symmetrical bodies are written as their right
 * half, from the top centre to the bottom centre, and completed by `mirrored`; lopsided ones are
 * written as a whole outline. Parts that sit on a body's surface go in through `on`, while stalks
 * and leaves are joined before or after the body, depending on whether it should cover them. Where
 * a food shows several pieces, one is drawn around 0, 0 and then placed with different turns and
 * scales.
 */
import * as c from './palette.mjs'
import {
  box,
  circle,
  curve,
  ellipse,
  fill,
  heartPath,
  inside,
  leafBlade,
  line,
  mirrored,
  place,
  solid,
} from './shapes.mjs'

// Every food is drawn around 0, 0 and fits a square of 100.

/** A spot of light on a smooth skin. */
const shine = (x, y, rx, ry, turn = -30, opacity = 0.45) =>
  place(fill(ellipse(0, 0, rx, ry), '#FFFFFF', opacity), x, y, { turn })

/**
 * All blades of one call grow from the same point x, y. Each is [turn, length, width] with an
 * optional tone: [-34, 26, 13] leans 34 degrees to the left, 26 long and 13 wide. Past 90 degrees
 * a blade points downwards. Later blades cover earlier ones.
 */
const leaves = (x, y, ...blades) =>
  blades.map(([turn, length, width, tone = c.leaf]) => place(leafBlade(tone, length, width), x, y, { turn })).join('')

export function carrot() {
  const body = curve(
    mirrored([
      [0, -22],
      [13, -21],
      [20, -10],
      [15, 12],
      [7, 34],
      [0, 46, 0.6],
    ]),
  )
  // The leaves start at y -18, 4 below the top of the body, and come before it, so that the carrot
  // hides where they begin.
  return (
    leaves(0, -18, [-34, 26, 13], [34, 26, 13], [0, 32, 14]) +
    solid(body, c.carrot, {
      on: line('M-20-6h13M20 4H9M-13 16h9M12 24H5', c.carrot.dark, 2.6, 0.7) + shine(-8, -8, 3, 7, 12),
    })
  )
}

export function tomato() {
  const body = curve(
    mirrored([
      [0, -24],
      [18, -28],
      [37, -14],
      [39, 10],
      [24, 33],
      [0, 37],
    ]),
  )
  // Here the leaves follow the body, because they lie on top of the fruit: those turned by 112 and
  // 152 hang down over its shoulders. They also hide the foot of the stalk.
  return (
    solid(body, c.tomato, { shade: [-7, -5], on: shine(-22, -6, 5, 10, 32) }) +
    line('M0-24C0-32 3-36 7-39', c.leaf.dark, 5) +
    leaves(0, -25, [-112, 25, 11], [112, 25, 11], [-152, 20, 11], [152, 20, 11], [-68, 16, 9], [68, 16, 9])
  )
}

export function beet() {
  const body = curve(
    mirrored([
      [0, -14],
      [16, -16],
      [32, -4],
      [30, 16],
      [14, 30],
      [3, 37],
      [0, 47, 0.3],
    ]),
  )
  // The stalks start at y -12, just inside the root, which is painted last and covers their ends.
  // Each leaf needs a call of its own, since the three sit on different stalks.
  return (
    line('M0-12V-30M-2-12C-5-22-10-28-16-32M2-12C5-22 10-28 16-32', c.beet.light, 4) +
    leaves(0, -26, [0, 22, 17]) +
    leaves(-13, -27, [-32, 22, 16]) +
    leaves(13, -27, [32, 22, 16]) +
    solid(body, c.beet, {
      shade: [-6, -5],
      on: line('M-23 16c8 8 18 12 30 12', c.beet.dark, 2.4, 0.6) + shine(-18, 0, 4, 9, 34, 0.35),
    })
  )
}

export function strawberry() {
  const body = curve(
    mirrored([
      [0, -22],
      [17, -27],
      [33, -15],
      [30, 8],
      [14, 32],
      [0, 42],
    ]),
  )
  // Placed by hand in rows shifted against each other, and joined to one string that the body
  // takes as `on`. A new seed has to fit the outline, which narrows quickly towards the tip at y
  // 42.
  const seeds = [
    [-20, -6],
    [-6, -4],
    [9, -7],
    [22, -4],
    [-14, 8],
    [1, 9],
    [16, 8],
    [-7, 22],
    [8, 22],
    [0, 33],
  ]
    .map(([x, y]) => fill(ellipse(x, y, 1.7, 2.5), c.gold.light))
    .join('')
  // The blade turned by 180 hangs straight down the front. The leaves have to come after the body,
  // or the fruit would cover them.
  return (
    solid(body, c.berry, { shade: [-6, -4], on: seeds }) +
    leaves(0, -24, [-108, 25, 12], [108, 25, 12], [-146, 20, 12], [146, 20, 12], [180, 17, 11]) +
    line('M0-24C0-30 2-34 5-37', c.leaf.dark, 4.5)
  )
}

export function banana() {
  // Runs from the stalk down the outer bend to the blunt end at x 38, then back along the inner
  // bend.
  const body = curve([
    [-27, -33, 0.4],
    [-37, -14],
    [-32, 10],
    [-13, 29],
    [16, 36],
    [38, 29, 0.5],
    [38, 21, 0.5],
    [20, 17],
    [2, 6],
    [-10, -11],
    [-16, -33, 0.4],
  ])
  // Only the edge that crosses the fruit matters. The other points lie well outside, such as [-52,
  // 0] beside a body that ends near -37, and `inside` cuts them off.
  const facet = curve([
    [-31, -28],
    [-24, -4],
    [-6, 17],
    [18, 27],
    [42, 27],
    [30, 50],
    [-20, 50],
    [-52, 0],
  ])
  // The stalk reaches down to y -28 and the body starts at -33, so the body covers the joint. The
  // shaded facet and the brown tip, a circle of which only the left part falls within the body,
  // take the place of the usual `shade`.
  return (
    solid(
      curve([
        [-27, -28, 0.3],
        [-28, -42, 0.5],
        [-20, -44, 0.5],
        [-16, -28, 0.3],
      ]),
      c.bark,
      { shade: [-3, 0] },
    ) +
    fill(body, c.banana.base) +
    inside(body, fill(facet, c.banana.dark) + fill(circle(43, 25, 9), c.bark.base)) +
    line('M-20-22C-15-4-2 9 14 17', c.banana.light, 3.6)
  )
}

export function avocado() {
  // Moves the outline outwards by `grow` instead of scaling it, which keeps the rim about equally
  // wide all round. At y 8 the skin, with 4, reaches x 33 and the flesh, with -1, reaches 28; at
  // the top they lie at -46 and -41. That is 5 in both places.
  const half = (grow) =>
    curve(
      mirrored([
        [0, -42 - grow],
        [13 + grow * 0.7, -35 - grow * 0.6],
        [19 + grow, -14],
        [29 + grow, 8],
        [25 + grow, 30 + grow * 0.5],
        [0, 41 + grow],
      ]),
    )
  return (
    solid(half(4), c.leaf, { shade: [-4, -3] }) +
    solid(half(-1), c.avocado, { shade: [-3, -2] }) +
    solid(circle(0, 16, 14), c.nut, { shade: [-4, -3], on: shine(-5, 11, 3, 5, 30) })
  )
}

export function broccoli() {
  const stem = 'M-11 4C-9 18-11 30-13 37C-13 42 13 42 13 37C11 30 9 18 11 4Z'
  // Listed from back to front: the outer ones first, the largest in the middle last.
  const crowns = [
    [-25, 0, 15],
    [25, 0, 15],
    [-15, -16, 17],
    [16, -17, 17],
    [0, -24, 16],
    [0, -2, 18],
  ]
  // The two branches end under the crowns, which hide their tips. The light dots wait until all
  // crowns are painted, as a later crown would otherwise cover the dots of an earlier one.
  return (
    solid(stem, c.avocado, { shade: [-5, 0] }) +
    line('M-7 10C-12 8-17 8-21 9M7 10C12 8 17 8 21 9', c.avocado.dark, 7) +
    crowns.map(([x, y, r]) => solid(circle(x, y, r), c.leaf, { shade: [-4, -4] })).join('') +
    [
      [-20, -21],
      [-5, -30],
      [10, -24],
      [-30, -4],
      [-6, -8],
      [20, -6],
      [5, -12],
    ]
      .map(([x, y]) => fill(circle(x, y, 2.2), c.leaf.light))
      .join('')
  )
}

/**
 * The dark crown alternates six tips, the points with a 0, and six notches between them. Its
 * middle lies near 0, -4, above that of the berry, so the fruit seems tipped back a little.
 */
const oneBlueberry = () =>
  solid(circle(0, 0, 19), c.blueberry, { shade: [-4, -3], on: shine(-9, -4, 3, 6, 30, 0.3) }) +
  fill(
    curve([
      [0, -13, 0],
      [2, -8],
      [7, -9, 0],
      [5, -4],
      [7, 1, 0],
      [2, 0],
      [-2, 4, 0],
      [-3, -1],
      [-8, -2, 0],
      [-4, -6],
      [-6, -10, 0],
      [-2, -9],
    ]),
    c.blueberry.dark,
  )

/**
 * The berry on top comes last and overlaps the two below. Different turns keep the three crowns
 * from looking like copies.
 */
export const blueberries = () =>
  leaves(4, -14, [-58, 25, 13], [38, 27, 14]) +
  place(oneBlueberry(), -17, 16) +
  place(oneBlueberry(), 20, 14, { turn: 24 }) +
  place(oneBlueberry(), 1, -9, { turn: -14 })

export function peas() {
  const pod = 'M-45 12C-40-8-18-22 10-22C28-22 41-17 45-9C40 14 18 28-8 27C-26 27-40 22-45 12Z'
  // The dark inset makes the pod look open. The peas take the leaf's light tone, with its base
  // tone as their shadow, so they stay one step lighter than the pod and stand out from the inset.
  return (
    solid(pod, c.leaf, { shade: [-3, -5] }) +
    fill('M-38 11C-28-4-8-13 12-14C24-14 33-13 38-8C30 7 12 17-8 18C-22 18-32 16-38 11Z', c.leaf.dark) +
    [
      [-20, 7, 8],
      [-3, 2.5, 9.5],
      [15, -2.5, 8.5],
      [29, -5, 5.5],
    ]
      .map(([x, y, r]) => solid(circle(x, y, r), { base: c.leaf.light, dark: c.leaf.base }, { shade: [-2.5, -2] }))
      .join('') +
    line('M45-9C47-13 47-16 45-20', c.leaf.dark, 4)
  )
}

export function apple() {
  // The top centre at -17 lies lower than the shoulder at -23, which makes the hollow that the
  // stalk grows from. The bottom has a shallower one, 35 against 38.
  const body = curve(
    mirrored([
      [0, -17, 0.5],
      [17, -23],
      [35, -9],
      [32, 18],
      [15, 38],
      [0, 35, 0.7],
    ]),
  )
  return (
    solid(body, c.tomato, { shade: [-7, -4], on: shine(-20, -2, 4.5, 10, 24) }) +
    line('M0-17C0-27 2-32 6-37', c.bark.base, 4.5) +
    leaves(3, -24, [62, 26, 14])
  )
}

export function pear() {
  const body = curve(
    mirrored([
      [0, -33],
      [12, -28],
      [17, -10],
      [29, 10],
      [25, 32],
      [0, 40],
    ]),
  )
  // The stalk starts 1 inside the body's top at -33 to leave no gap, and the leaf springs from the
  // stalk rather than from the fruit.
  return (
    solid(body, c.avocado, { shade: [-7, -4], on: shine(-14, 10, 4.5, 10, 18, 0.6) }) +
    line('M0-32C0-38 2-42 6-45', c.bark.base, 4.5) +
    leaves(2, -37, [66, 24, 13])
  )
}

export function sweetPotato() {
  // The right end is left blunt, from y -18 to 20 at x 34. The cut face, an ellipse around 34, 1
  // with a radius of 19, spans exactly that height, so the three numbers have to change together.
  // The orange flesh is 2.5 smaller all round and leaves a rim of skin.
  const body = curve([
    [-44, 10, 0.5],
    [-30, -11],
    [-4, -21],
    [20, -21],
    [34, -18, 0.4],
    [34, 20, 0.4],
    [8, 25],
    [-24, 23],
  ])
  return (
    solid(body, c.yam, {
      shade: [0, -6],
      on: line('M-26-1c4-3 8-5 12-6M-2-12c4-1 7-1 10 0M-12 13c5 1 9 1 13 0', c.yam.dark, 2.6),
    }) +
    solid(ellipse(34, 1, 11, 19), c.yam) +
    solid(ellipse(34, 1, 8.5, 16.5), c.carrot, { shade: [-2, -3] })
  )
}

/**
 * Built from the bottom upwards, so that each pair of leaves covers the roots of the pair below.
 * The turns close from 74 to 38 to 0 towards the tip, which ends at y -42.
 */
export const basil = () =>
  line('M0 42C2 24-1 12 0 0', c.leaf.dark, 4.5) +
  leaves(0, 24, [-74, 40, 25], [74, 40, 25]) +
  leaves(0, 8, [-38, 44, 27], [38, 44, 27]) +
  leaves(0, 2, [0, 44, 28])

/** A bulb of garlic. */
export const garlic = () =>
  solid(
    'M-5-42C-3-45 4-45 5-42C4-26 8-20 22-10C38 1 40 24 25 33C14 39-14 39-25 33C-40 24-38 1-22-10C-8-20-4-26-5-42Z',
    { base: c.milk.base, dark: c.kernel.dark },
    { shade: [-6, -4], on: line('M-3-20C-17-4-19 18-11 34M4-20C17-4 19 18 11 34', c.blush.dark, 2.8) },
  )

/** Three rolls of bark, tied together. */
export const cinnamon = () =>
  [-13, 13, 0]
    .map((x) =>
      place(
        solid(box(-8, -36, 16, 74, 5), c.nut, { shade: [-4, -1] }) +
          fill(ellipse(0, -34, 8, 4), c.nut.light) +
          line('M-4-34C-4-37 4-37 3-34C2-32-1-33-1-34', c.bark.base, 2),
        x,
        x === 0 ? 3 : 0,
      ),
    )
    .join('') + line('M-20 6C-8 11 8 11 21 6', c.tomato.base, 5)

/** Half an orange, its flesh to the front. */
export const orange = () =>
  solid(circle(0, 0, 38), c.carrot, { shade: [-4, -4] }) +
  fill(circle(-1, -1, 32), c.cream.light) +
  [0, 45, 90, 135, 180, 225, 270, 315]
    .map((turn) =>
      place(fill('M-9.500-24C-5-28 5-28 9.500-24L1.500-5C1-3-1-3-1.500-5Z', c.carrot.light), -1, -1, { turn }),
    )
    .join('')

export function mushroom() {
  const cap = 'M-42 2C-42-24-22-40 0-40C22-40 42-24 42 2C42 13 32 17 23 12C12 6-12 6-23 12C-32 17-42 13-42 2Z'
  // The dark underside comes first and the cap last. In the middle the cap ends near y 7.5 and the
  // underside near 15, so a dark crescent stays visible on both sides of the stem, whose upper end
  // the cap hides.
  return (
    fill('M-28 6C-14-2 14-2 28 6C20 18-20 18-28 6Z', c.bark.base) +
    solid('M-11 4C-10 18-15 28-16 35C-16 42 16 42 16 35C15 28 10 18 11 4Z', c.kernel, { shade: [-6, 0] }) +
    solid(cap, c.nut, { shade: [-6, -5], on: shine(-20, -17, 5.5, 11, 46, 0.4) })
  )
}

/** A roasted chicken leg, its bone to the lower right. */
export function drumstick() {
  // The wider dark line under a light one gives the shaft a shaded edge, as `line` has no shading
  // of its own. The two knobs cover its far end at 32, 32.
  const bone =
    line('M8 8L32 32', c.kernel.dark, 13) +
    line('M7 7L31 31', c.kernel.base, 10) +
    solid(circle(37, 27, 8), c.kernel, { shade: [-2, -2] }) +
    solid(circle(28, 37, 8), c.kernel, { shade: [-2, -2] })
  const meat = curve([
    [-37, -27],
    [-16, -42],
    [9, -36],
    [20, -14],
    [22, 10, 0.6],
    [12, 21, 0.6],
    [-10, 20],
    [-34, 10],
    [-43, -10],
  ])
  // The bone comes first, since the meat has to cover the end at 8, 8 that sticks into it.
  return (
    bone +
    solid(meat, c.yam, {
      shade: [-6, -6],
      on: shine(-22, -20, 5, 11, 48, 0.4) + line('M2 6c4 0 7-2 9-5M-10 12c3 1 6 1 8 0', c.yam.dark, 3),
    })
  )
}

// The common allergens.

const eggShape = curve(
  mirrored([
    [0, -37],
    [18, -27],
    [28, 0],
    [21, 24],
    [0, 33],
  ]),
)

/** Hard-boiled, its yolk to the front. */
export const halfEgg = () =>
  solid(eggShape, c.milk, { shade: [-3, -3] }) +
  solid(circle(0, 4, 14), c.gold, { shade: [-3, -3], on: shine(-5, -1, 2.5, 4.5, 34, 0.6) })

/** A half before the whole egg that it came with. */
export const egg = () =>
  place(solid(eggShape, c.shell, { shade: [-6, -4], on: shine(-10, -14, 4, 9, 22, 0.8) }), -13, -6, { turn: -10 }) +
  place(halfEgg(), 17, 11, { turn: 14, scale: 0.88 })

export function peanut() {
  const shell = curve([
    [0, -43],
    [16, -37],
    [19, -20],
    [12, -3],
    [19, 14],
    [19, 33],
    [0, 43],
    [-19, 33],
    [-19, 14],
    [-12, -3],
    [-19, -20],
    [-16, -37],
  ])
  const dents = line('M-8-31v9M3-34v8M10-24v7M-3-17v6M-9 12v9M3 7v8M11 17v9M-2 25v8M-11 28v3', c.grain.dark, 3.2)
  // Shell and dents are drawn upright and tilted together, so the dents keep running along the
  // nut.
  return place(solid(shell, c.grain, { shade: [-5, -3], on: dents }), 0, 0, { turn: 32 })
}

/**
 * Stands upright around 0, 0 with its tip at y -8. At this size one flat tone is enough, and the
 * turn is left to the caller.
 */
const seed = (tone) => fill('M0-8C5-2 5 6 0 7C-5 6-5-2 0-8Z', tone)

/** A wooden spoon of seeds, a few of them beside it. */
export function sesame() {
  // Each is [x, y, turn] in the coordinates of the whole picture, not of the tilted spoon. Moving
  // the bowl therefore means moving these too.
  const seeds = [
    [-24, -13, 20],
    [-14, -19, 70],
    [-5, -13, -30],
    [-16, -7, -60],
    [-6, -2, 40],
    [-27, -4, -10],
    [-15, 4, 10],
    [2, -4, 80],
    [-3, 9, -60],
    [5, 5, 20],
  ]
  const loose = [
    [30, -24, 30],
    [38, -8, -40],
    [22, -36, 80],
    [-34, 34, 60],
    [-14, 38, -20],
  ]
  // The handle is painted before the bowl, which covers its upper end. Of the ten seeds in the
  // bowl those with index 2, 5 and 8 take the darker tone, so that the heap doesn't merge into one
  // patch. The loose ones are darker still, as they lie on the page and not on dark wood.
  return (
    line('M8 12L38 39', c.nut.dark, 9) +
    line('M7 10L37 37', c.nut.base, 7) +
    place(
      solid(ellipse(0, 0, 30, 23), c.nut, { shade: [-3, -4] }) + fill(ellipse(0, 0, 24.5, 17.5), c.nut.dark),
      -11,
      -5,
      { turn: 38 },
    ) +
    seeds
      .map(([x, y, turn], index) =>
        place(seed(index % 3 === 2 ? c.kernel.base : c.kernel.light), x, y, { turn, scale: 0.95 }),
      )
      .join('') +
    loose.map(([x, y, turn]) => place(seed(c.kernel.dark), x, y, { turn, scale: 0.95 })).join('')
  )
}

/** An open pod with its beans and one bean beside it. */
export function soy() {
  const pod = curve([
    [-6, -44, 0.3],
    [9, -35],
    [13, -22],
    [12, -12],
    [16, 0],
    [13, 12],
    [14, 24],
    [6, 37],
    [-3, 45, 0.3],
    [-13, 34],
    [-15, 20],
    [-12, 8],
    [-17, -4],
    [-13, -16],
    [-15, -28],
  ])
  // `y` is the place along the upright pod and `r` half the width; the height is a tenth more. At
  // -23 with 7.5 a bean ends near -14.8 and the next, at -2 with 8.5, begins near -11.4, so they
  // don't touch.
  const bean = (y, r) =>
    solid(ellipse(0, y, r, r * 1.1), { base: c.leaf.light, dark: c.leaf.base }, { shade: [-2.5, -2.5] })
  // The three green beans are joined to the pod before it is placed, which lets them tilt with it.
  // The pale ones get places of their own, outside.
  return (
    place(solid(pod, c.leaf, { shade: [-4, -3] }) + bean(-23, 7.5) + bean(-2, 8.5) + bean(20, 8), -9, 0, { turn: 24 }) +
    place(solid(ellipse(0, 0, 9, 11.5), c.kernel, { shade: [-2.5, -2.5] }), 28, 24, { turn: -38 }) +
    place(solid(ellipse(0, 0, 8, 10.5), c.kernel, { shade: [-2.5, -2.5] }), 11, 36, { turn: 50 })
  )
}

export function fish() {
  const body =
    'M-45 3C-36-17-14-25 6-21C17-18 25-10 30-3L44-18C47-20 49-17 48-14C45-5 45 8 48 18C49 21 46 24 43 21L30 7C22 18 8 27-9 26C-27 25-39 17-45 3Z'
  const scales = line('M-6-8c4 3 4 8 0 11M6-12c4 3 4 8 0 11M6 4c4 3 4 8 0 11M18-4c4 3 4 7 0 10', c.sea.dark, 2.4)
  // The back fin goes behind the body and the side fin on top of it. The lighter head is a rough
  // block from x -50, left of the snout at -45, so it counts on `on` being cut to the body.
  return (
    fill('M-8-20C-2-32 10-34 17-31C16-24 14-19 11-16Z', c.sea.dark) +
    solid(body, c.sea, { shade: [-2, -6], on: fill('M-50-10H-28C-20-3-20 10-27 20H-50Z', c.sea.light) + scales }) +
    fill(circle(-30, -1, 3), c.navy.base) +
    fill('M-9 8C-2 8 4 12 6 19C-2 21-9 17-11 12Z', c.sea.dark)
  )
}

export function almond() {
  const nut = curve([
    [0, -40, 0.4],
    [17, -18],
    [21, 6],
    [13, 29],
    [0, 36],
    [-13, 29],
    [-21, 6],
    [-17, -18],
  ])
  const lines = line(
    'M0-30C-6-12-8 8-5 28M0-30C6-12 8 8 5 28M-12-10C-14 0-14 10-12 18M12-10C14 0 14 10 12 18',
    c.nut.dark,
    2.2,
    0.8,
  )
  // Shares the outline of the brown almond and differs only in tone and in its single crease.
  const blanched = solid(nut, c.kernel, { shade: [-5, -3] }) + line('M0-24C-3-8-3 10 0 24', c.kernel.dark, 2.2)
  return (
    place(blanched, 17, 10, { turn: 62, scale: 0.86 }) +
    place(solid(nut, c.nut, { shade: [-5, -3], on: lines }), -14, -3, { turn: -16 })
  )
}

export function cashew() {
  const nut =
    'M-33-18C-27-36 0-40 19-28C38-15 42 12 28 29C21 38 8 38 5 29C3 21 10 17 12 9C13 0 6-7-3-6C-11-5-15 1-23 0C-32-2-36-10-33-18Z'
  // The highlight follows the outer bend about 10 within the edge, which makes the nut look round.
  return solid(nut, c.shell, {
    shade: [-5, -4],
    on: line('M-22-18C-12-28 6-28 17-17C25-9 28 3 25 14', c.shell.light, 4),
  })
}

/** The kernel in half a shell. */
export function walnut() {
  const shell = curve(
    mirrored([
      [0, -41],
      [22, -34],
      [34, -12],
      [33, 14],
      [20, 34],
      [0, 40],
    ]),
  )
  // The right half of the kernel. Its inner edge stays between x 3 and 6, so that between the two
  // halves a strip of the dark shell shows as the gap.
  const lobe = curve([
    [4, -27],
    [14, -28],
    [20, -19],
    [25, -10],
    [21, -1],
    [25, 9],
    [20, 18],
    [14, 27],
    [4, 27],
    [6, 14],
    [3, 2],
    [6, -12],
  ])
  // Flipping mirrors the shading as well, so the sideways shift is given the opposite sign
  // beforehand. The 3 of the flipped half then falls to the same side as the -3 of the other.
  const kernel = (flip) =>
    place(
      solid(lobe, c.kernel, {
        shade: flip ? [3, -3] : [-3, -3],
        on: line('M11-21c4 3 6 6 5 10M10-4c5-1 8 1 9 4M10 20c3-2 6-5 6-9', c.nut.light, 2.6),
      }),
      0,
      0,
      { flip },
    )
  return (
    solid(shell, c.nut, { shade: [-4, -3] }) + fill(ellipse(0, 0, 28, 33), c.bark.base) + kernel(false) + kernel(true)
  )
}

export function pecan() {
  const half = curve(
    mirrored([
      [0, -40],
      [12, -34],
      [19, -14],
      [19, 12],
      [12, 33],
      [0, 39],
    ]),
  )
  const ridges = line('M0-33C-2-12-2 12 0 33M-9-29C-13-10-13 10-9 28M9-29C13-10 13 10 9 28', c.bark.dark, 3)
  const one = solid(half, c.bark, { shade: [-4, -3], on: ridges + line('M-5-24C-7-8-7 6-6 16', c.bark.light, 2.6) })
  // The smaller nut is placed first and so looks as if it lay further back.
  return place(one, 16, 9, { turn: 48, scale: 0.88 }) + place(one, -13, -2, { turn: -14 })
}

export function hazelnut() {
  const nut = curve(
    mirrored([
      [0, -27, 0.6],
      [17, -20],
      [25, -2],
      [20, 16],
      [0, 25],
    ]),
  )
  const cap = 'M-24 5C-14 11 14 11 24 5C24 19 13 29 0 29C-13 29-24 19-24 5Z'
  // The cap covers the lower part of the nut and is as wide as the nut at its upper corners, 24 to
  // each side at y 5. Both belong to one string, so they turn and scale as a unit.
  const one =
    solid(nut, c.nut, { shade: [-5, -3], on: line('M-8-16C-12-8-13-2-12 2', c.nut.light, 3.4) }) +
    solid(cap, c.kernel, { shade: [-5, -3] })
  return (
    leaves(-6, -18, [-38, 28, 18]) +
    place(one, 18, 15, { turn: 24, scale: 0.9 }) +
    place(one, -14, 2, { turn: -14, scale: 1.05 })
  )
}

/** A glass of milk and a piece of cheese. */
export function dairy() {
  const glass = 'M-36-36H2L-2 33C-2 36-5 38-8 38H-26C-29 38-32 36-32 33Z'
  const cheese = 'M-4 18L34-2C40 2 44 9 44 16V33C44 36 42 38 39 38H0C-3 38-4 36-4 33Z'
  // Glass and cheese overlap between x -4 and 2, and the cheese comes second to stand in front.
  // The milk ends at y -20, 16 below the rim. The holes are painted after the lighter top, which
  // would otherwise hide the upper ones.
  return (
    solid(glass, { base: c.sea.light, dark: c.sea.base }, { shade: [-3, 0] }) +
    solid('M-32-20H-2L-5.5 30C-6 33-7 34-9 34H-25C-27 34-28 33-28.5 30Z', c.milk, { shade: [-5, 0] }) +
    fill(ellipse(-17, -20, 15, 3), c.white.base) +
    solid(cheese, c.gold, {
      shade: [-3, 0],
      on:
        fill('M-6 18L34-3C40 2 44 9 45 17Z', c.gold.light) +
        [
          [8, 28, 4],
          [24, 24, 5],
          [36, 33, 3.5],
        ]
          .map(([x, y, r]) => fill(circle(x, y, r), c.gold.dark))
          .join(''),
    })
  )
}

/** Three ears, tied by nothing but their stalks. */
export function wheat() {
  const grain = leafBlade(c.grain, 17, 12)
  // Four pairs of grains, 11 apart, lean outwards from the stalk and a single one closes the tip,
  // nine in all. Working upwards from y 14 lets each pair overlap the one below.
  const ear =
    line('M0 44C1 22 1 0 0-18', c.grain.dark, 3) +
    [14, 3, -8, -19].map((y) => place(grain, 1, y, { turn: 42 }) + place(grain, -1, y, { turn: -42 })).join('') +
    place(grain, 0, -24)
  // The outer ears lean apart while their stalks come together: the left one's end at 0, 44 is
  // scaled to about 38, turned by -20 and moved, and lands near 0, 40. The middle ear is full size
  // and covers both.
  return (
    place(ear, -13, 4, { turn: -20, scale: 0.86 }) + place(ear, 13, 4, { turn: 20, scale: 0.86 }) + place(ear, 0, 0)
  )
}

export function pistachio() {
  const shell = curve([
    [0, -36, 0.5],
    [19, -20],
    [24, 6],
    [14, 28],
    [0, 34],
    [-14, 28],
    [-24, 6],
    [-19, -20],
  ])
  // The green kernel is a narrow spindle painted on the shell, so that what remains of the shell
  // on either side looks like its two open halves.
  return place(
    solid(shell, c.kernel, { shade: [-5, -4] }) +
      solid('M0-33C10-12 11 10 0 27C-11 10-10-12 0-33Z', c.leaf, {
        shade: [-3, -2],
        on: line('M-2-20C-4-8-4 4-3 12', c.leaf.light, 2.6),
      }),
    0,
    0,
    { turn: 24 },
  )
}

export function shrimp() {
  const body =
    'M-30-21C-14-39 18-37 31-15C42 6 33 31 11 37C2 39-6 36-8 31C-9 26-4 23 1 22C12 19 17 8 12-1C6-11-7-11-16-4C-23 1-31 1-35-5C-37-11-35-16-30-21Z'
  // Feelers and tail come first, since the body has to cover where they start. The rings across
  // the back are part of the body, and the eye comes last.
  return (
    line('M-30-19C-38-26-42-32-43-39M-27-21C-31-30-32-36-31-42', c.salmon.dark, 2.6) +
    fill('M-6 24C-18 22-26 26-29 33C-22 35-15 35-9 33C-14 37-16 41-16 46C-6 45 1 41 4 35Z', c.tomato.light) +
    solid(body, c.salmon, {
      shade: [-5, -4],
      on: line(
        'M-6-33C-6-24-4-17-1-9M15-30C13-20 11-12 8-6M32-10C25-8 19-4 13 0M35 12C27 11 20 10 14 9M22 32C19 26 15 21 11 18',
        c.salmon.dark,
        2.8,
      ),
    }) +
    fill(circle(-25, -13, 2.8), c.navy.base)
  )
}

/** A pot of plain yogurt with its spoon. */
export function yogurt() {
  // The spoon is painted first, so that the rim and the yogurt hide its lower end. Its light line
  // is shifted before the whole is tilted by 24, which keeps the dark edge running along the
  // handle. The surface of the yogurt lies within the rim: radii of 25 and 6 against 31 and 9.
  return (
    place(line('M0 0V-40', c.gold.dark, 7) + place(line('M0 0V-40', c.gold.base, 4.5), -0.8, 0), 10, -8, { turn: 24 }) +
    solid('M-27-14H27L21 32C21 36 18 38 15 38H-15C-18 38-21 36-21 32Z', c.sea, { shade: [-7, 0] }) +
    solid(ellipse(0, -14, 31, 9), { base: c.sea.light, dark: c.sea.dark }, { shade: [-1, -2] }) +
    fill(ellipse(0, -14.5, 25, 6), c.white.base) +
    fill('M-14-15C-8-19 2-18 3-15C2-12-6-13-6-15', c.white.dark) +
    place(fill(heartPath, c.white.base), 0, 15, { scale: 0.24 })
  )
}
