/*
 * Builds pictures of babies as strings of markup, in which whatever is joined later is painted
 * over what came before. Small tables hold the interchangeable parts (hair, eyes, mouths,
 * postures), picked by key, with defaults for a caller who names none. The side view combines a
 * posture's trunk, shoulder, head and leg with two arms, and the chair and bouncer pictures wrap
 * that view, one adding furniture behind and before the trunk, the other tilting the whole baby.
 * The front view has a trunk of its own and takes its head from `babyFace`. Arms are given as
 * elbow and hand points in the baby's own coordinates, where y grows downwards.
 */
import { fist } from './hands.mjs'
import * as c from './palette.mjs'
import { babyFace, limb } from './people.mjs'
import { bearing, box, circle, curve, ellipse, fill, inside, line, place, solid } from './shapes.mjs'

// Sitting babies. Their head is 80 wide around 0, 0, and they sit at 134.

const skull = [
  [-2, -40],
  [21, -35],
  [34, -19],
  [37, -3],
  [39, 11],
  [33, 26],
  [17, 36],
  [-4, 37],
  [-24, 29],
  [-37, 13],
  [-41, -8],
  [-32, -28],
]
const face = curve(skull)
/**
 * A copy of the face 2.5% larger around 0, 0, so that hair cut to it stands a little over the
 * skin: [39, 11] becomes about [40, 11.3].
 */
const scalp = curve(skull.map(([x, y]) => [x * 1.025, y * 1.025]))

/**
 * Keyed by `style`. Each takes a hair tone and is painted straight after the bare face, before ear
 * and eyes, so those stay visible over the hair.
 */
const hairs = {
  curl: (tone) => line('M4-39C-1-49 10-55 15-49C18-44 12-41 10-45', tone.base, 4),
  // Only the hairline needs care in this path; the rest runs out to y -50 and is cut to the scalp.
  // The tuft is added outside that cut because it reaches y -49, while the scalp's top point is at
  // -41.
  short: (tone) =>
    inside(
      scalp,
      fill('M40-14C30-16 22-21 19-28C10-20-6-17-11-15C-16-8-18 2-20 8C-22 18-28 22-38 20L-50 10V-50H40Z', tone.base),
    ) + fill('M6-39C8-47 16-49 22-46C19-45 18-42 21-37Z', tone.base),
  // Nothing is cut here, so the circles themselves form the bumpy outline. The second list sets
  // highlights: [18, -35] gives a short stroke from 15, -34.
  curly: (tone) =>
    fill(ellipse(-25, -14, 12, 17), tone.base) +
    [
      [31, -20, 9],
      [22, -31, 11],
      [8, -38, 12],
      [-8, -38, 12],
      [-22, -32, 12],
      [-33, -21, 12],
      [-38, -6, 11],
      [-34, 8, 9],
    ]
      .map(([x, y, r]) => fill(circle(x, y, r), tone.base))
      .join('') +
    [
      [18, -35],
      [3, -42],
      [-12, -41],
      [-27, -34],
    ]
      .map(([x, y]) => line(`M${x - 3} ${y + 1}c1-4 6-4 7-1`, tone.light, 2))
      .join(''),
  /** One little bunch on top. */
  bunch: (tone) =>
    inside(scalp, fill('M34-26C18-20-2-24-14-18C-22-10-21 6-28 14L-50 14V-50H34Z', tone.base)) +
    solid(ellipse(2, -46, 8, 10), tone, { shade: [-2, -2] }) +
    line('M-3-38H7', c.berry.base, 4.5),
}

/**
 * Both are called with the eye's x. `narrow` slims only the open eye: the far one at 28 gets 0.85,
 * so a radius of about 2.8 instead of 3.3. The happy eye ignores it.
 */
const eyes = {
  open: (x, narrow) => fill(ellipse(x, 4, 3.3 * narrow, 4), c.navy.dark) + fill(circle(x + 1, 2.5, 1.1), '#FFFFFF'),
  happy: (x) => line(`M${x - 4} 5.5c2-4.5 6-4.5 8 0`, c.navy.dark, 2.6),
}

/**
 * Ready strings rather than functions, so they are looked up and not called. Their positions,
 * around x 18, suit only the turned head.
 */
const mouths = {
  smile: line('M13 18c3 4.5 8 4.5 11 0', c.navy.dark, 2.6),
  open:
    fill('M11 17C14 18.5 22 18.5 26 17C26 24 23 28 18.5 28C14 28 11 24 11 17Z', '#7A2E2B') +
    fill(ellipse(18.5, 26, 4.4, 2), c.berry.light),
  oh: fill(ellipse(18, 21, 3.4, 4), '#7A2E2B'),
}

/** A baby's head turned to the right, 80 wide around 0, 0. */
const turnedFace = ({
  skin = c.skins.honey,
  hair = c.hairs.brown,
  style = 'short',
  eye = 'open',
  mouth = 'smile',
} = {}) =>
  solid(face, skin, { shade: [-4, -4], on: fill(ellipse(35, 14, 5, 4.6), '#E4664A', 0.26) }) +
  hairs[style](hair) +
  place(solid(ellipse(0, 0, 7, 8.5), skin, { shade: [-1.5, -2] }) + line('M-1-4c4 0 4 5 1 8', skin.dark, 2), -17, 7) +
  eyes[eye](7, 1) +
  eyes[eye](28, 0.85) +
  fill(ellipse(2, 14, 7, 4.8), '#E4664A', 0.26) +
  line('M18 9.5c1.5 2 3.5 1.5 4-.5', skin.dark, 2.4) +
  mouths[mouth]

/** An arm from the shoulder by way of the elbow to the fist. What it `holds` lies behind the fist. */
const arm = (shoulder, { skin, suit }, { elbow, hand, holds = '' }) =>
  holds +
  limb(curve([shoulder, elbow, hand], { open: true }), suit, 21) +
  fill(circle(shoulder[0] - 1, shoulder[1] - 1, 9.6), suit.base) +
  place(fist(skin), hand[0], hand[1], { scale: 0.78, turn: bearing(elbow, hand) })

/**
 * Stands on 0, 0 with its tip at y -27, so a posture's turn of 12 leaves it nearly upright, while
 * 96 lays it down towards the right.
 */
const foot = (skin) =>
  solid(
    curve([
      [-8, 6],
      [-9, -6],
      [-6, -20],
      [2, -27],
      [9, -23],
      [9, -10],
      [11, 3],
      [4, 9],
    ]),
    skin,
    { shade: [-2, -2] },
  )

/**
 * `head` and `foot` are x, y and turn. A posture needs to list only what differs from `upright`,
 * but a key that it does list replaces that whole array or path.
 */
const postures = {
  /** The back straight, the head over the hips. */
  upright: {
    trunk: [
      [-10, 37],
      [4, 38],
      [17, 51],
      [24, 78],
      [31, 104],
      [26, 129],
      [8, 136],
      [-18, 136],
      [-37, 130],
      [-42, 110],
      [-36, 80],
      [-29, 54],
    ],
    shoulder: [-8, 60],
    head: [0, 0, 0],
    leg: 'M-4 118C12 108 28 107 40 112C50 117 56 121 60 124',
    foot: [66, 122, 12],
  },
  /** As upright, the feet on a rest. */
  seated: { leg: 'M-4 118C16 114 40 112 44 124C47 138 46 152 46 166', foot: [48, 176, 96] },
  /** The back round, the head sunk forward. */
  slumped: {
    trunk: [
      [40, 68],
      [50, 76],
      [46, 94],
      [36, 112],
      [28, 130],
      [8, 136],
      [-18, 136],
      [-38, 130],
      [-44, 110],
      [-36, 84],
      [-12, 60],
      [18, 56],
    ],
    shoulder: [32, 82],
    head: [66, 52, 30],
  },
}

/** Seen from the side, facing right. `behind` and `over` lie behind and in front of the trunk. */
export const babyFromSide = ({
  skin = c.skins.honey,
  suit = c.sea,
  posture = 'upright',
  near = { elbow: [-2, 84], hand: [34, 88] },
  far,
  behind = '',
  over = '',
  ...look
} = {}) => {
  // Missing keys come from `upright`: `slumped` borrows its leg and foot, `seated` its trunk,
  // shoulder and head. An unknown name spreads as nothing and gives the upright baby without an
  // error.
  const { trunk, shoulder, head, leg: path, foot: at } = { ...postures.upright, ...postures[posture] }
  // The foot comes first, so that the end of the suit's leg covers the ankle.
  const leg = (tone) => place(foot(skin), at[0], at[1], { turn: at[2] }) + limb(path, tone, 27)
  // Works from back to front. The far arm starts 16 to the right of the near one and is left out
  // without `far`; the far leg is the near one moved by 12, -6. Both use the suit's dark shade
  // throughout, which sets them back. The near arm comes last, so a hand or spoon at the mouth
  // lies before the face.
  return (
    behind +
    (far ? arm([shoulder[0] + 16, shoulder[1]], { skin, suit: { base: suit.dark, dark: suit.dark } }, far) : '') +
    place(leg({ base: suit.dark, dark: suit.dark }), 12, -6) +
    solid(curve(trunk), suit, { shade: [-5, -2] }) +
    leg(suit) +
    over +
    place(turnedFace({ skin, ...look }), head[0], head[1], { turn: head[2] }) +
    arm(shoulder, { skin, suit }, near)
  )
}

/** Seen from the front, the legs apart and the soles forward. */
export const babyFromFront = ({
  skin = c.skins.honey,
  suit = c.sea,
  left = { elbow: [-46, 78], hand: [-40, 104] },
  right = { elbow: [46, 78], hand: [40, 104] },
  tilt = 0,
  ...look
} = {}) => {
  // `side` is -1 or 1 and mirrors the x values, so the hip lies at 18 or -18. The sole is painted
  // over the leg's end because it faces the viewer.
  const leg = (side) =>
    limb(`M${side * 18} 118C${side * 34} 112 ${side * 46} 116 ${side * 46} 128`, suit, 27) +
    solid(ellipse(side * 46, 136, 13, 15), skin, { shade: [-2.5, -2.5] })
  // The faint dark ellipse at y 40 comes before the head and so remains as a shadow under the
  // chin. The arms follow the head, to let hands reach the mouth.
  return (
    solid(
      curve([
        [0, 34],
        [22, 38],
        [35, 54],
        [39, 88],
        [38, 120],
        [24, 132],
        [-24, 132],
        [-38, 120],
        [-39, 88],
        [-35, 54],
        [-22, 38],
      ]),
      suit,
      { shade: [-6, -3] },
    ) +
    leg(-1) +
    leg(1) +
    fill(ellipse(0, 40, 24, 6), c.navy.base, 0.1) +
    place(babyFace({ skin, ...look }), 0, 0, { turn: tilt }) +
    arm([-30, 58], { skin, suit }, left) +
    arm([30, 58], { skin, suit }, right)
  )
}

/** As `babyFromSide`, in a chair with a tray at 98 whose legs end at 280. */
export const babyInChair = ({ onTray = '', ...baby }) => {
  // A wide dark line under a narrower light one, shifted up and left, leaves the dark rim heavier
  // at the lower right.
  const wood = (path) => line(path, c.nut.dark, 11) + place(line(path, c.nut.base, 7), -0.8, -0.4)
  // `baby` is spread last, so a caller's `posture` wins, and a `behind` or `over` of its own would
  // replace chair or tray. Food belongs in `onTray`, which lies on the board but behind the head
  // and near arm.
  return babyFromSide({
    posture: 'seated',
    behind:
      wood('M-38 146L-62 276') +
      wood('M34 146L62 276') +
      wood('M44 192H82') +
      solid(box(-62, 24, 30, 122, 15), c.gold, { shade: [-5, -3] }) +
      solid(box(-62, 130, 110, 22, 11), c.gold, { shade: [-4, -4] }),
    over:
      line('M-46 105H30', c.mist.dark, 9) +
      solid(box(14, 97, 100, 13, 6.5), c.mist, { shade: [-2, -4] }) +
      fill(box(17, 97, 94, 5, 2.5), c.white.base) +
      onTray,
    ...baby,
  })
}

/** A grown-up's hand that holds a baby seen from the side by the hips; its arm comes from behind. */
export const steadyingHand = (skin, sleeve) =>
  limb('M-24 96L-28 74', skin, 12) +
  limb('M-96 104L-58 102', sleeve, 34) +
  solid(
    curve([
      [-58, 90],
      [-40, 84],
      [-22, 86],
      [-12, 96],
      [-14, 112],
      [-28, 120],
      [-46, 118],
      [-58, 114],
    ]),
    skin,
    { shade: [-3, -3] },
  ) +
  [
    [91, 8],
    [100, 13],
    [109, 11],
    [117, 4],
  ]
    .map(([y, x]) => limb(`M-20 ${y}C-10 ${y - 1} 0 ${y} ${x} ${y + 2}`, skin, 10.5))
    .join('')

/** Half lying, as babies rest but never eat. */
export const babyInBouncer = (baby) =>
  line('M-62 92H70M-10 92L-44 12', c.nut.dark, 8) +
  place(
    limb('M-40 14C-46 50-58 104-44 138C-18 154 40 150 62 130', c.leaf, 17) +
      babyFromSide({ near: { elbow: [4, 92], hand: [28, 100] }, ...baby }),
    -44,
    -36,
    { turn: -50 },
  )
