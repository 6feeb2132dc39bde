/*
 * Builds everyday objects as strings of SVG markup, mostly from `solid`, `fill` and `line`,
 * coloured with palette tones. The strings are joined back to front, so a later part covers an
 * earlier one and the order of the terms decides what shows. Tones are read for `base` and `dark`;
 * those handed to `bowl`, `heapedBowl`, `pot` and `cup` need `light` too, or the markup gets
 * `undefined` as a colour. Each `solid` or `inside` takes a new clip id from a shared counter, so
 * two calls give the same drawing under different ids.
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

// Drawn around 0, 0 in a square of 100, as the foods are, unless a thing says otherwise.

/** The product's mark: a first sprout over a smiling bowl. */
export const mark = (bowl = c.rust, sprout = c.leaf, smile = c.cream.base) => {
  // One leaf, leaning to the upper left, serves for both sides. The second copy is flipped and
  // larger, which puts its tip near 36, -42. Flipping also mirrors the shade, so that copy starts
  // with 4.5 instead of a negative number: the dark edge still ends up on the right. The bowl
  // comes after the stem and hides its lower end.
  const blade = 'M0 0C-3-17-14-29-34-31C-38-12-25 4 0 0Z'
  return (
    line('M0 4V-10', sprout.dark, 5.5) +
    place(solid(blade, sprout, { shade: [0, -4.5] }), 0.5, -6, { scale: 0.94 }) +
    place(solid(blade, sprout, { shade: [4.5, -4.5] }), -0.5, -9, { flip: true, scale: 1.08 }) +
    solid('M-40 2H40C43 2 45 4 45 7C43 30 25 44 0 44C-25 44-43 30-45 7C-45 4-43 2-40 2Z', bowl, { shade: [-7, -5] }) +
    line('M-15 20C-9 29 9 29 15 20', smile, 5)
  )
}

/** A bowl with something in it, seen from slightly above. */
export function bowl(tone = c.sea, food = c.carrot) {
  // The food is cut by the opening joined with a box above it. It may therefore rise over the far
  // rim, up to -40, while the near rim cuts it off: its outline goes down to 10, but the opening
  // ends at 4. Without the box, the heap would be flat.
  return (
    solid('M-42-6C-42 22-26 36 0 36C26 36 42 22 42-6Z', tone, { shade: [-7, -4] }) +
    fill(ellipse(0, -6, 42, 12), tone.light) +
    fill(ellipse(0, -5, 36, 9), tone.dark) +
    inside(
      `${ellipse(0, -5, 36, 9)}M-36-5V-40H36V-5Z`,
      solid(
        curve([
          [-34, 2],
          [-30, -9],
          [-12, -13],
          [2, -17],
          [14, -12],
          [30, -9],
          [34, 2],
          [0, 10],
        ]),
        food,
        { shade: [-5, -3] },
      ) + line('M-18-6c6-4 13-5 20-4', food.light, 3),
    )
  )
}

/** A wide bowl, heaped with what is drawn around its rim at 0, 0. */
export const heapedBowl = (tone, heap) =>
  fill(ellipse(0, 0, 52, 13), tone.dark) +
  heap +
  solid('M-54 0C-30 16 30 16 54 0C54 34 32 50 0 50C-32 50-54 34-54 0Z', tone, { shade: [-8, -4] }) +
  line('M-52 2C-30 17 30 17 52 2', tone.light, 4)

/** A baby's spoon, its bowl at the top. */
export const spoon = (tone = c.gold, food) =>
  line('M0-8V42', tone.dark, 7) +
  place(line('M0-8V42', tone.base, 4.5), -0.8, 0) +
  solid(
    curve(
      mirrored([
        [0, -42],
        [11, -36],
        [14, -24],
        [9, -11],
        [0, -6],
      ]),
    ),
    tone,
    { shade: [-3, -2] },
  ) +
  (food
    ? solid(
        curve([
          [-10, -22],
          [-9, -34],
          [0, -40],
          [9, -34],
          [10, -22],
          [0, -15],
        ]),
        food,
        { shade: [-3, -2] },
      )
    : fill(ellipse(0, -25, 8, 11), tone.dark, 0.55))

/** A family's pot, 100 wide, with its stew in it. */
export const pot = (tone = c.rust, stew = c.yam) =>
  [-1, 1].map((side) => line(`M${side * 44}-4h${side * 8}v10h${side * -8}`, tone.dark, 6)).join('') +
  solid('M-46-16H46V22C46 34 38 40 26 40H-26C-38 40-46 34-46 22Z', tone, { shade: [-7, -4] }) +
  fill(ellipse(0, -16, 46, 12), tone.light) +
  fill(ellipse(0, -15, 40, 9), tone.dark) +
  inside(
    ellipse(0, -15, 40, 9),
    fill(ellipse(0, -10, 38, 9), stew.base) +
      fill(ellipse(-16, -13, 7, 3) + ellipse(14, -10, 7, 3), c.carrot.base) +
      fill(ellipse(0, -14, 6, 2.5) + ellipse(26, -14, 5, 2.5), c.leaf.base),
  )

/** Hangs from 0, 0. */
export const lamp = (tone = c.gold, cord = 30) =>
  line(`M0 0V${cord}`, c.navy.base, 2.6) +
  fill(ellipse(0, cord + 33, 13, 8), c.cream.light) +
  solid(
    `M-6 ${cord - 2}H6C8 ${cord + 8} 32 ${cord + 10} 35 ${cord + 30}C35 ${cord + 33} 33 ${cord + 34} 31 ${cord + 34}H-31C-33 ${cord + 34}-35 ${cord + 33}-35 ${cord + 30}C-32 ${cord + 10}-8 ${cord + 8}-6 ${cord - 2}Z`,
    tone,
    { shade: [-5, -3] },
  )

/** An open cup with two handles. */
export const cup = (tone = c.sea) =>
  line('M-22-8C-38-10-38 16-20 14M22-8C38-10 38 16 20 14', tone.dark, 6) +
  solid('M-25-22H25L20 24C20 28 17 30 14 30H-14C-17 30-20 28-20 24Z', tone, { shade: [-6, -2] }) +
  fill(ellipse(0, -22, 25, 6), tone.light) +
  fill(ellipse(0, -21.5, 20, 4), tone.dark)

/**
 * Three copies of one wave, 16 apart, in a single path. Unlike its neighbours it takes a plain
 * colour, not a tone.
 */
export const steam = (color = c.slate.light) =>
  line(
    'M-14 18C-20 8-8 2-14-8C-18-15-12-20-12-24M2 18C-4 8 8 2 2-8C-2-15 4-20 4-24M18 18C12 8 24 2 18-8C14-15 20-20 20-24',
    color,
    4,
    0.8,
  )

/**
 * The gloss goes in through `on`, so the heart's outline clips it and the shift that makes the
 * shade does not move it.
 */
export const heart = (tone = c.berry) =>
  solid(heartPath, tone, {
    shade: [-7, -5],
    on: place(fill(ellipse(0, 0, 4.5, 9), '#FFFFFF', 0.5), -25, -17, { turn: 35 }),
  })

/** A twig with leaves on both sides, growing upwards. */
export const twig = (tone = c.leaf, length = 80) => {
  // Pairs of leaves sit at one, two and three quarters of the stem, the left one a third of a step
  // lower. At 80 the step is 20, so the first pair grows from -20 and about -13.3. `length`
  // changes only the stem and the spacing: the leaves stay 24, 22 and 20 long.
  const step = length / 4
  return (
    line(`M0 0C${length * 0.05} ${-length * 0.35} ${-length * 0.05} ${-length * 0.7} 0 ${-length}`, tone.dark, 3) +
    [1, 2, 3]
      .map(
        (at) =>
          place(leafBlade(tone, 26 - at * 2, 15 - at), 0, -at * step, { turn: 52 }) +
          place(leafBlade(tone, 26 - at * 2, 15 - at), 0, -at * step + step / 3, { turn: -52 }),
      )
      .join('') +
    place(leafBlade(tone, 20, 12), 0, -length + 3)
  )
}

/** A mortar with herbs in it, its pestle leaning out. */
export const mortar = () =>
  place(
    line('M0 4V-34', c.nut.dark, 11) +
      place(line('M0 4V-34', c.nut.base, 7.5), -1.2, 0) +
      solid(circle(0, -36, 8.5), c.nut, { shade: [-2, -2] }),
    12,
    -8,
    { turn: 32 },
  ) +
  place(leafBlade(c.leaf, 34, 22), -8, -4, { turn: -8 }) +
  place(leafBlade(c.leaf, 28, 18), -16, -3, { turn: -48 }) +
  fill('M-20 30H20L25 40C26 43 24 45 21 45H-21C-24 45-26 43-25 40Z', c.slate.dark) +
  solid('M-36-2H36C36 20 22 35 0 35C-22 35-36 20-36-2Z', c.slate, { shade: [-7, -4] }) +
  solid(box(-42, -10, 84, 13, 6.5), { base: c.slate.light, dark: c.slate.base }, { shade: [-4, -4] })

/** A little bottle of oil with an olive twig. */
export const oilBottle = () => {
  // The oil is a plain rectangle cut to an inner outline. That outline starts at -9 and the oil at
  // -2, which gives a level surface below the shoulders of the glass.
  const glass = 'M-9-30H9V-18C9-12 24-8 24 6V36C24 41 21 44 16 44H-16C-21 44-24 41-24 36V6C-24-8-9-12-9-18Z'
  return (
    solid(box(-8, -46, 16, 15, 4), c.nut, { shade: [-3, 0] }) +
    solid(glass, { base: c.sea.light, dark: c.sea.base }, { shade: [-4, 0] }) +
    inside(
      'M-18 7C-18 0-8-4-4-9H4C8-4 18 0 18 7V35C18 37 17 38 15 38H-15C-17 38-18 37-18 35Z',
      fill('M-20-2H20V40H-20Z', c.gold.base) + fill('M10-2H20V40H-20V33H4C8 33 10 31 10 27Z', c.gold.dark),
    ) +
    solid(box(-15, 8, 30, 22, 5), c.cream, { shade: [-2, -2] }) +
    place(leafBlade(c.leaf, 15, 9), 0, 26, { turn: -34 }) +
    place(leafBlade(c.leaf, 15, 9), 0, 26, { turn: 34 })
  )
}

/**
 * The same box is drawn and then used as a clip, so the square red band takes on its round upper
 * corners. The dots skip -8.5, 14, where the small heart marks the day.
 */
export const calendar = () =>
  solid(box(-40, -34, 80, 74, 11), c.white, { shade: [-5, -5] }) +
  inside(box(-40, -34, 80, 74, 11), fill('M-40-34H40V-13H-40Z', c.rust.base)) +
  [-20, 20].map((x) => line(`M${x}-41v14`, c.navy.base, 6)).join('') +
  [
    [-25, -1],
    [-8.5, -1],
    [8, -1],
    [24.5, -1],
    [-25, 14],
    [8, 14],
    [24.5, 14],
    [-25, 29],
    [-8.5, 29],
  ]
    .map(([x, y]) => fill(circle(x, y, 4.6), c.mist.dark))
    .join('') +
  place(heart(), -8.5, 14.5, { scale: 0.17 })

/**
 * Both circles come before the body, which covers part of them: the lower one reaches from 24 to
 * 42, and what hangs below the rim shows.
 */
export const bell = () =>
  fill(circle(0, 33, 9), c.gold.dark) +
  fill(circle(0, -36, 6), c.gold.dark) +
  solid(
    'M0-36C20-36 28-20 28-2C28 12 32 18 38 24C41 28 39 32 34 32H-34C-39 32-41 28-38 24C-32 18-28 12-28-2C-28-20-20-36 0-36Z',
    c.gold,
    { shade: [-8, -3], on: line('M-17-4C-17-14-13-20-8-23', c.gold.light, 5) },
  )

export const partyHat = () => {
  const cone = 'M-3-40C-1-43 2-43 4-40L33 26C34 30 32 32 29 33C12 38-12 38-29 33C-32 32-34 30-33 26Z'
  // The stripes run from -44 to 50, well past the cone's -33 to 34, so their round ends fall
  // outside the clip and only clean bands remain.
  const stripes = [
    [-44, 26, 50, -4],
    [-44, 4, 50, -28],
  ]
    .map(([x1, y1, x2, y2]) => line(`M${x1} ${y1}L${x2} ${y2}`, c.gold.base, 8))
    .join('')
  return (
    solid(cone, c.brick, { shade: [-7, 0], on: stripes + line('M-40 44L50 15', c.gold.base, 8) }) +
    [
      [0, -41, 9],
      [-6, -45, 6],
      [6, -46, 6],
    ]
      .map(([x, y, r]) => solid(circle(x, y, r), c.cream, { shade: [-2, -2] }))
      .join('')
  )
}

/**
 * The ears come first, so the head overlaps them. The glint sits at `x + 1` in both eyes, not
 * mirrored, as if from one light.
 */
export function teddy() {
  const fur = c.nut
  return (
    [-1, 1]
      .map(
        (side) =>
          solid(circle(side * 25, -27, 13), fur, { shade: [-2, -2] }) + fill(circle(side * 25, -26, 7), c.kernel.base),
      )
      .join('') +
    solid(
      curve(
        mirrored([
          [0, -38],
          [25, -29],
          [35, -6],
          [27, 18],
          [0, 27],
        ]),
      ),
      fur,
      { shade: [-6, -4] },
    ) +
    fill(ellipse(0, 10, 15, 12), c.kernel.base) +
    [-14, 14]
      .map((x) => fill(ellipse(x, -7, 3.4, 4), c.navy.dark) + fill(circle(x + 1, -8.5, 1.1), '#FFFFFF'))
      .join('') +
    fill('M-5 4C-2 2 2 2 5 4C5 8 2 10 0 10C-2 10-5 8-5 4Z', c.bark.dark) +
    line('M0 10v3M-6 13c2 4 5 3 6 0c1 3 4 4 6 0', c.bark.dark, 2.2) +
    [-24, 24].map((x) => fill(ellipse(x, 5, 6, 4), c.tomato.base, 0.3)).join('')
  )
}

/** Paper snippets strewn over a field, always the same way. */
export function snippets(width, height, count, { seed = 7, scale = 1 } = {}) {
  let state = seed
  const next = () => {
    // A Lehmer generator: the same seed gives the same sequence, and 7 leads to 117649, then
    // 1977326743, or about 0.00005 and 0.92 as fractions. The products stay below 2^53 and are
    // therefore exact. A seed of 0 would stay 0 for ever.
    state = (state * 16807) % 2147483647
    return state / 2147483647
  }
  // Six colours against three shapes tie each colour to one shape: gold and sea are strips, tomato
  // and berry dots, leaf and carrot squiggles. Another number of colours changes that pairing.
  const colors = [c.gold.base, c.tomato.base, c.leaf.base, c.sea.base, c.berry.light, c.carrot.base]
  return Array.from({ length: count }, (_, index) => {
    // Each snippet keeps to the middle three fifths of its own column, so neighbours never share
    // an x. This is the first of three draws per snippet; another order would change the whole
    // field.
    const x = ((index + 0.2 + next() * 0.6) / count) * width
    // Steps of the golden ratio, wrapped at 1, keep successive heights apart: they start at 0,
    // 0.618 and 0.236 of the field, plus up to 0.12.
    const y = ((index * 0.618034 + next() * 0.12) % 1) * height
    const color = colors[index % colors.length]
    const piece = [
      fill(box(-3, -6, 6, 12, 2), color),
      fill(circle(0, 0, 3.6), color),
      line('M-7 3C-4-5 0 5 4-2C6-5 8-3 8-1', color, 3),
    ][index % 3]
    // The centre lies within the field, but an edge of the piece may reach past it.
    return place(piece, x, y, { turn: next() * 180, scale })
  }).join('')
}

/**
 * Ticks are drawn in relative steps, so only their starting point follows the row.
 */
export const clipboard = () =>
  solid(box(-30, -38, 60, 78, 7), c.nut, { shade: [-4, -3] }) +
  fill(box(-24, -30, 48, 64, 3), c.white.base) +
  solid(box(-13, -44, 26, 13, 5), c.slate, { shade: [-2, -2] }) +
  [-16, 0, 16]
    .map(
      (y) =>
        fill(circle(-13, y + 2, 5.5), c.leaf.base) +
        line(`M-15.6 ${y + 2}l2 2.2l3.4-4`, '#FFFFFF', 1.9) +
        line(`M-2 ${y + 2}H17`, c.mist.dark, 4),
    )
    .join('')

/** A clock whose first quarter of an hour is marked. */
export const clock = () =>
  solid(circle(0, 0, 44), c.navy, { shade: [-3, -3] }) +
  fill(circle(0, 0, 36), c.white.base) +
  fill('M0 0V-32A32 32 0 0 1 32 0Z', c.gold.light) +
  [0, 90, 180, 270].map((turn) => place(line('M0-30v5', c.slate.base, 4), 0, 0, { turn })).join('') +
  line('M0 0V-22M0 0H18', c.navy.base, 5) +
  fill(circle(0, 0, 4.5), c.brick.base)

/** This way, or not this way. */
export const verdict = (isRight) =>
  solid(circle(0, 0, 15), isRight ? c.leaf : c.brick, { shade: [-2, -2] }) +
  line(isRight ? 'M-6.5 0.5L-2 5L6.5-4.5' : 'M-5-5L5 5M5-5L-5 5', '#FFFFFF', 4)

/** What somebody thinks of. */
export const thought = (content) =>
  solid(
    [
      [-24, 2, 18],
      [-8, -14, 20],
      [14, -12, 20],
      [26, 4, 17],
      [4, 10, 22],
    ]
      .map(([x, y, r]) => circle(x, y, r))
      .join(''),
    c.white,
    { shade: [0, 0] },
  ) +
  fill(circle(-18, 34, 6), c.white.base) +
  fill(circle(-28, 46, 3.6), c.white.base) +
  content
