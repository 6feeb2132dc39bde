/*
 * Draws a fixed cast of grown-ups as strings of markup, where only pose and expression change from
 * picture to picture. `expert` looks up a person and passes hair, clothes, sleeve and skin on to
 * `figure`, together with a function that draws that person's head. `figure` takes the arms and
 * the lap out of the pose and calls that function with what is left, which is how `eye`, `mouth`
 * and `look` get there. Clothes are functions of the skin, because they paint the neck too. The
 * table's hair and accessories are built once, when the module loads, and the same strings serve
 * every picture.
 */
import { bothSides, cardigan, doctorsCoat, figure, linen, pullover } from './adults.mjs'
import * as c from './palette.mjs'
import { circle, curve, ellipse, fill, inside, line, mirrored, place, solid } from './shapes.mjs'

/**
 * Each person uses one of these tones throughout: as a whole for shaded hair, its `dark` for the
 * brows and its `light` for single strands. Changing a tone in the palette therefore changes brows
 * and strands along with the hair, and black does so for two people.
 */
const { black, brown, copper, grey } = c.hairs

/**
 * Balls are [x, y, radius]. Each gets its own shading and covers the ones listed before it, so the
 * order of a list decides which curl lies in front.
 */
const curls = (tone, balls) => balls.map(([x, y, r]) => solid(circle(x, y, r), tone, { shade: [-2.5, -2.5] })).join('')

/**
 * The straps come first and run down to y 78, 2 below the bib's upper edge at 76, so that the bib
 * hides their ends. The whole goes in as the pullover's `over`, which puts it above the neckline.
 * The last stroke is the pocket.
 */
const apron =
  bothSides(line('M-17 47L-20 78', c.cream.dark, 5)) +
  solid('M-24 76H24C25 96 30 108 37 116L42 281H-42L-37 116C-30 108-25 96-24 76Z', c.cream, { shade: [-4, -3] }) +
  line('M-17 118C-17 136 17 136 17 118Z', c.cream.dark, 2.4)

/**
 * Only the left half is written out; its mirror image meets it at 0, 60, under the throat.
 */
const collar = bothSides(
  solid('M0 60C-10 60-15 52-16 43C-22 46-25 53-23 61C-17 70-6 71 0 60Z', linen, { shade: [-1, -2] }),
)

/**
 * Written out for both sides, as the two differ. The left tube ends at -15, 92, where the disc
 * painted after it covers the end; the right one forks at 18, 82 into two short tubes that both
 * stop at y 101.
 */
const stethoscope =
  line(
    'M-16 44C-23 66-21 82-15 92M16 44C22 60 21 72 18 82M18 82c-6 6-6 14-2 19M18 82c6 4 9 12 6 19',
    c.navy.base,
    3.6,
  ) + solid(circle(-14, 98, 6.5), c.slate, { shade: [-1.5, -1.5] })

/**
 * Five people, each the same in every picture. The face is given by its right half, top to bottom; `behind` is the
 * hair that hangs down the back, `over` lies on the head and `front` falls over a shoulder.
 */
const people = {
  lumi: {
    coversEars: true,
    skin: c.skins.amber,
    brows: brown.dark,
    face: [
      [0, -38],
      [22, -32],
      [31, -10],
      [29, 13],
      [17, 31],
      [0, 37],
    ],
    behind: solid(
      curve(
        mirrored([
          [0, -49],
          [27, -42],
          [39, -15],
          [37, 14],
          [42, 40],
          [38, 64],
          [0, 68],
        ]),
      ),
      brown,
      { shade: [-5, -2] },
    ),
    over:
      fill(
        'M-32 16C-44-16-30-48 2-48C34-48 44-14 32 16C33-4 28-18 15-28C4-17-20-14-27-4C-31 2-32 8-32 16Z',
        brown.base,
      ) + line('M14-29C3-18-14-17-25-9M12-37C2-27-12-27-23-21', brown.light, 2.2, 0.8),
    front:
      solid(
        curve([
          [31, 2],
          [39, 16],
          [44, 40],
          [45, 64],
          [38, 86],
          [29, 98, 0.3],
          [27, 80],
          [22, 62],
          [27, 40],
          [29, 20],
        ]),
        brown,
        { shade: [-4, -1] },
      ) + line('M36 26C39 44 39 58 34 76', brown.light, 2.2, 0.8),
    sleeve: c.gold,
    dress: cardigan(c.gold),
  },
  brenna: {
    skin: c.skins.porcelain,
    brows: copper.dark,
    freckles: true,
    face: [
      [0, -38],
      [23, -32],
      [31, -9],
      [27, 13],
      [13, 31],
      [0, 38],
    ],
    behind:
      curls(
        copper,
        [-1, 1].flatMap((side) => [
          [side * 34, -22, 15],
          [side * 40, -4, 15],
          [side * 42, 15, 15],
          [side * 39, 33, 14],
          [side * 28, 45, 13],
        ]),
      ) + fill(ellipse(0, 4, 36, 46), copper.dark),
    over:
      curls(copper, [
        [-29, -24, 11],
        [-19, -36, 13],
        [28, -25, 11],
        [20, -37, 13],
        [2, -42, 14],
        [-8, -31, 10],
        [8, -30, 10],
        [18, -27, 9],
        [-19, -26, 9],
      ]) + line('M-24-40c2-5 8-6 11-3M-3-48c3-4 9-4 11 0M16-43c3-4 9-3 10 1', copper.light, 2.4),
    sleeve: c.leaf,
    dress: pullover(c.leaf, collar),
  },
  drq: {
    skin: c.skins.cocoa,
    brows: black.dark,
    glasses: c.gold.base,
    earring: c.gold.base,
    face: [
      [0, -40],
      [21, -34],
      [28, -12],
      [26, 14],
      [15, 33],
      [0, 40],
    ],
    behind: curls(black, [
      [-16, -52, 13],
      [-6, -62, 14],
      [9, -62, 14],
      [19, -52, 13],
      [2, -50, 18],
    ]),
    over:
      fill(
        'M-29-2C-34-28-22-45 0-46C22-45 34-28 29-2C28-14 22-24 14-29C4-32-4-32-14-29C-22-24-28-14-29-2Z',
        black.base,
      ) +
      line('M-16-42C-6-46 6-46 16-42', c.gold.base, 7) +
      line('M-10-66c3-4 8-4 10 0M8-67c3-3 8-2 9 2', black.light, 2.4),
    sleeve: linen,
    dress: doctorsCoat(c.berry),
  },
  perrin: {
    coversEars: true,
    skin: c.skins.honey,
    brows: black.dark,
    face: [
      [0, -38],
      [22, -32],
      [31, -10],
      [30, 13],
      [18, 30],
      [0, 36],
    ],
    behind: solid(
      curve(
        mirrored([
          [0, -48],
          [27, -41],
          [40, -14],
          [42, 18],
          [40, 36, 0.3],
          [22, 38],
          [0, 36],
        ]),
      ),
      black,
      { shade: [-5, -1] },
    ),
    over:
      fill(
        'M-32 12C-42-16-30-48 0-48C30-48 42-16 32 12C31 0 29-8 27-13C10-17-10-17-27-13C-29-8-31 0-32 12Z',
        black.base,
      ) + line('M-24-28C-12-35 10-35 22-29', black.light, 4, 0.9),
    sleeve: c.carrot,
    dress: pullover(c.carrot, apron),
  },
  pellam: {
    skin: c.skins.chestnut,
    brows: grey.dark,
    earring: c.gold.base,
    face: [
      [0, -37],
      [23, -32],
      [32, -9],
      [31, 14],
      [19, 31],
      [0, 36],
    ],
    behind: curls(grey, [
      [-31, -16, 13],
      [31, -16, 13],
      [-27, -31, 14],
      [27, -31, 14],
      [0, -40, 18],
      [-14, -39, 15],
      [15, -40, 15],
    ]),
    over:
      curls(grey, [
        [-27, -24, 9],
        [-19, -33, 11],
        [-6, -36, 12],
        [9, -36, 12],
        [21, -31, 11],
        [28, -22, 8],
      ]) + line('M-22-40c3-4 8-4 10-1M-6-46c3-4 9-4 11 0M13-43c3-3 8-2 9 2', grey.light, 2.4),
    sleeve: linen,
    dress: doctorsCoat(c.sea, stethoscope),
  },
}

/**
 * The glints are kept out of the mirroring. They sit at -11 and 13, each 1 to the right of its eye
 * at -12 or 12, so that light seems to fall on both eyes from the same side. Mirrored, they would
 * point towards or away from each other.
 */
const eyes = {
  open:
    bothSides(fill(ellipse(12, 2, 3.3, 4), c.navy.dark) + line('M15.4 0.6L18-0.8', c.navy.dark, 1.8)) +
    [-11, 13].map((x) => fill(circle(x, 0.5, 1.1), '#FFFFFF')).join(''),
  happy: bothSides(line('M7 4c2-5 8-5 10 0', c.navy.dark, 2.6)),
}

/**
 * Serves twice, as the mouth's filling and as the edge to which teeth and tongue are cut. Those
 * can therefore be drawn too large: the teeth run from -10 to 10 although the mouth ends at 8.5,
 * and the tongue reaches below its lower edge at 26.5.
 */
const laugh = 'M-8.5 16C-4 18.6 4 18.6 8.5 16C8.5 23 4.5 26.5 0 26.5C-4.5 26.5-8.5 23-8.5 16Z'
/**
 * The keys are the values that a pose may give as `mouth`. `head` joins the entry straight into
 * its markup, so a name that is not listed would put the text "undefined" there instead of raising
 * an error. The same holds for `eyes`.
 */
const mouths = {
  laugh:
    fill(laugh, '#7A2E2B') +
    inside(laugh, line('M-10 14.5C-4 19 4 19 10 14.5', '#FFFFFF', 5.4) + fill(ellipse(0, 27.5, 6, 3.6), c.berry.light)),
  smile: line('M-8 17c3 6 13 6 16 0', c.navy.dark, 2.6),
}

/** `look` turns the face to a side, from -1 to 1. */
const head = (
  { skin, brows, face, over, coversEars, freckles, glasses, earring },
  { eye = 'open', mouth = 'laugh', look = 0 },
) =>
  (coversEars ? [] : [-1, 1])
    .map((side) =>
      place(
        solid(ellipse(0, 0, 5.5, 7), skin, { shade: [-1, -2] }) + (earring ? fill(circle(side, 9, 2.6), earring) : ''),
        side * 30 - look * 2,
        3,
      ),
    )
    .join('') +
  solid(curve(mirrored(face)), skin, { shade: [-5, -3] }) +
  over +
  place(
    bothSides(
      line('M6.5-8c2.5-3 8-3 11 0', brows, 2.2) +
        fill(ellipse(19, 12, 6.5, 4.4), '#E4664A', 0.26) +
        (freckles ? [15, 18, 22].map((x, at) => fill(circle(x, 10 + (at % 2) * 3, 0.9), skin.dark)).join('') : ''),
    ) +
      eyes[eye] +
      line('M-2 9.5c1 2 3 2 4 0', skin.dark, 2.4) +
      mouths[mouth] +
      (glasses
        ? line('M-3 1C-1-1 1-1 3 1', glasses, 2.2) +
          bothSides(line('M3 2a9 9 0 1 0 18 0a9 9 0 1 0-18 0M21 0L28-2', glasses, 2.2))
        : ''),
    look * 5,
    0,
  )

/** One of the five: "lumi", "brenna", "drq", "perrin" or "pellam". */
export const expert = (name, pose) => figure({ ...people[name], head: (look) => head(people[name], look) }, pose)
