import * as c from './palette.mjs'
import { adultFace, limb } from './people.mjs'
import { bearing, circle, curve, ellipse, fill, line, mirrored, place, solid } from './shapes.mjs'

// Grown-ups from the hips up. Their head is 60 wide around 0, 0, their shoulders lie at 65, their hips at 180.

/** White clothes need a shade that shows on white paper. */
export const linen = { base: c.mist.light, dark: c.mist.dark }

export const bothSides = (right) => right + place(right, 0, 0, { flip: true })

const trunk = curve(
  mirrored([
    [0, 44],
    [13, 43],
    [30, 49],
    [43, 62],
    [40, 100],
    [37, 130],
    [42, 180],
    [44, 280, 0.2],
    [0, 280],
  ]),
)

const neck = (skin) =>
  solid('M-11 24V46C-9 57 9 57 11 46V24Z', skin, { shade: [-3, 0], on: fill(ellipse(0, 26, 22, 15), skin.dark) })

// Clothes take the skin that they leave bare, and whatever is worn over them.

export const pullover =
  (tone, over = '') =>
  (skin) =>
    solid(trunk, tone, { shade: [-6, -1] }) + neck(skin) + line('M-15 43C-11 61 11 61 15 43', tone.dark, 5) + over

export const cardigan = (tone) => (skin) =>
  solid(trunk, tone, { shade: [-6, -1] }) +
  fill('M-17 43C-15 90-13 140-13 281H13C13 140 15 90 17 43Z', linen.base) +
  neck(skin) +
  line('M-13 43C-10 59 10 59 13 43', linen.dark, 4) +
  bothSides(line('M17 44C15 90 13 140 13 280', tone.dark, 5)) +
  [84, 112, 140, 168, 196].map((y) => fill(circle(15, y, 2.4), linen.base)).join('')

export const doctorsCoat =
  (blouse, over = '') =>
  (skin) =>
    solid(trunk, linen, { shade: [-6, -1] }) +
    fill('M-17 43L0 116L17 43Z', blouse.base) +
    fill('M-12 42L0 68L12 42Z', skin.base) +
    neck(skin) +
    line('M-13 44L0 69L13 44', blouse.dark, 3) +
    bothSides(
      fill('M-13 42L-20 46L-27 73L-20 75L-23 81L0 118L-17 44Z', c.white.base) +
        line('M-20 48L-27 73L-20 75L-23 81L0 118', linen.dark, 2),
    ) +
    line('M0 118V280', linen.dark, 2) +
    over

/** Hands from the wrist at 0, 0 upwards, the thumb on the right. */
const hands = {
  open: (skin) =>
    ['M-5-15L-11-28', 'M-1-16L-3.5-32', 'M3-16L4-31', 'M6-14L11-26', 'M5-9L15-14']
      .map((finger) => limb(finger, skin, 6.6))
      .join('') + solid(ellipse(1, -11, 9, 10), skin, { shade: [-1, -1] }),
  fist: (skin) =>
    solid(ellipse(0, -12, 10, 9.5), skin, { shade: [-2, -2] }) +
    line('M-5-18c-1.5 3-1.5 6 0 8M0-19c-1.5 3-1.5 7 0 9M5-18c-1 3-1 6 0 8', skin.dark, 1.5),
  flat: (skin) =>
    limb('M5-10L13-20', skin, 7) +
    solid(
      curve([
        [-8, 0],
        [-9, -12],
        [-9, -24],
        [-4, -32],
        [4, -31],
        [7, -20],
        [8, -10],
        [8, 0],
      ]),
      skin,
      { shade: [-2, -1], on: line('M-4-23v8M1-24v8', skin.dark, 1.6) },
    ),
}

/**
 * An arm whose `side` is -1 for the picture's left and 1 for its right, by way of the elbow to the wrist. The hand goes on
 * in the forearm's direction unless `turn` says otherwise. What it `holds` lies behind the hand.
 */
const arm = (
  side,
  { skin, sleeve },
  { elbow, wrist, hand = 'fist', turn = bearing(elbow, wrist), flip = false, holds = '' },
) => {
  const shoulder = [side * 36, 65]
  return (
    holds +
    place(hands[hand](skin), wrist[0], wrist[1], { turn, flip }) +
    limb(curve([shoulder, elbow, wrist], { open: true }), sleeve, 23) +
    // Hides the seam, so that the sleeve grows out of the clothes.
    fill(circle(shoulder[0], shoulder[1], 11.5), sleeve.base)
  )
}

const resting = (side) => ({ elbow: [side * 45, 110], wrist: [side * 43, 150] })

/**
 * Puts a person together. `front` is hair that falls over a shoulder. `lap` is what lies before the body; an arm comes
 * before it too, unless it is `under`.
 */
export const figure = (
  { skin, sleeve, dress, behind = '', head, front = '' },
  { left = resting(-1), right = resting(1), lap = '', ...look } = {},
) => {
  const arms = (under) =>
    (Boolean(left.under) === under ? arm(-1, { skin, sleeve }, left) : '') +
    (Boolean(right.under) === under ? arm(1, { skin, sleeve }, right) : '')
  return behind + dress(skin) + head(look) + arms(true) + lap + arms(false) + front
}

/** A parent: anyone but the experts. */
export const parent = ({ skin, tone, tilt = 0, ...face }, pose) =>
  figure(
    {
      skin,
      sleeve: tone,
      dress: pullover(tone),
      head: () => place(adultFace({ skin, ...face }), 0, 0, { turn: tilt }),
    },
    pose,
  )
