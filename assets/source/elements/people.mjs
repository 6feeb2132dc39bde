/*
 * Draws limbs and the heads of babies and grown-ups as strings of markup, stacked from back to
 * front, so whatever is joined later covers what came before. Each face function looks up its
 * hair, eyes and mouth by key in tables of small drawing functions and calls them with a tone or a
 * position. A key that is not in its table therefore throws. Head outlines are worked out once,
 * when the module loads, and shared by the hair styles that must stay within them.
 */
import * as c from './palette.mjs'
import { box, circle, curve, ellipse, fill, inside, line, mirrored, place, solid } from './shapes.mjs'

/** An arm or a leg: a thick line with its shade below. */
export const limb = (path, tone, width) =>
  line(path, tone.dark, width) + place(line(path, tone.base, width - 3), -1.1, -1.1)

/**
 * `apart` is half the distance between the eyes: a baby's 15 puts them at -15 and 15, a grown-up's
 * 12 at -12 and 12.
 */
const eyes = {
  // The glint sits 1 to the right in both eyes rather than mirrored, so both seem lit from the
  // same side.
  open: (apart, y) =>
    [-apart, apart]
      .map((x) => fill(ellipse(x, y, 3.3, 4), c.navy.dark) + fill(circle(x + 1, y - 1.5, 1.1), '#FFFFFF'))
      .join(''),
  // The handles lie 4.5 above the ends, so the line arches up; `asleep` turns them downwards and
  // starts higher to stay around the same `y`.
  happy: (apart, y) =>
    [-apart, apart].map((x) => line(`M${x - 4.5} ${y + 1.5}c2-4.5 7-4.5 9 0`, c.navy.dark, 2.6)).join(''),
  asleep: (apart, y) =>
    [-apart, apart].map((x) => line(`M${x - 4.5} ${y - 1}c2 4.5 7 4.5 9 0`, c.navy.dark, 2.6)).join(''),
  /** Shut tight. */
  squeezed: (apart, y) => line(`M${-apart - 5} ${y - 4}l9 4l-9 4M${apart + 5} ${y - 4}l-9 4l9 4`, c.navy.dark, 2.6),
}

/**
 * `y` is where the mouth sits, centred on x = 0. `teeth` calls `mouths.open` when it is drawn, so
 * renaming `open` means changing it there too.
 */
const mouths = {
  smile: (y) => line(`M-6 ${y}c3 5 9 5 12 0`, c.navy.dark, 2.6),
  /** Wide open for the next spoon. */
  open: (y) => {
    // One path serves as both the fill and the clip. The tongue is centred on the mouth's lowest
    // point: with `y` 18 it spans 24 to 34, and the clip cuts it off at 29, above the chin.
    const mouth = `M-8.5 ${y - 2}C-5 ${y - 0.5} 5 ${y - 0.5} 8.5 ${y - 2}C9 ${y + 7} 5 ${y + 11} 0 ${y + 11}C-5 ${y + 11}-9 ${y + 7}-8.5 ${y - 2}Z`
    return fill(mouth, '#7A2E2B') + inside(mouth, fill(ellipse(0, y + 11, 7, 5), c.berry.light))
  },
  /** Open, with the first two teeth. */
  teeth: (y) => mouths.open(y) + fill(box(-4.8, y + 3.4, 4.4, 4.6, 1.4) + box(0.4, y + 3.4, 4.4, 4.6, 1.4), '#FFFFFF'),
  /** Shut over a mouthful. */
  munch: (y) => line(`M-6 ${y + 2}c3 2.5 8 2.5 11-1c1-1.500 .5-3-1-3.500`, c.navy.dark, 2.6),
  oh: (y) => fill(ellipse(0, y + 2, 3.6, 4.4), '#7A2E2B'),
  // Each `s` mirrors the handle before it, so three waves of 6 run up, down and up, from -9 to 9.
  sour: (y) => line(`M-9 ${y + 3}c2-4 4-4 6 0s4 4 6 0s4-4 6 0`, c.navy.dark, 2.6),
  // One corner is lifted: with `y` 18 the line starts at 21 on the left and ends at 18 on the
  // right.
  unsure: (y) => line(`M-6 ${y + 3}c4 .5 8 .5 10-1l2-2`, c.navy.dark, 2.6),
  /** Pushes the food out again. */
  tongue: (y) =>
    fill(
      `M-9 ${y}C-4 ${y - 2} 4 ${y - 2} 9 ${y}C9 ${y + 6} 5 ${y + 8} 0 ${y + 8}C-5 ${y + 8}-9 ${y + 6}-9 ${y}Z`,
      '#7A2E2B',
    ) + solid(`M-5 ${y + 4}H5V${y + 10}a5 5 0 0 1-10 0Z`, c.berry, { shade: [-1, -1] }),
  sad: (y) => line(`M-5.5 ${y + 4}c3-5 8-5 11 0`, c.navy.dark, 2.6),
}

/**
 * The faint fill lets the skin show through, so one colour serves every skin tone.
 */
const blush = (x, y) => [-x, x].map((at) => fill(ellipse(at, y, 7, 4.8), '#E4664A', 0.26)).join('')

/** The outline of a head and, a hair's breadth around it, what its hair may cover. */
const head = (right) => [1, 1.025].map((grow) => curve(mirrored(right.map(([x, y]) => [x * grow, y * grow]))))

/**
 * Only the right half is listed, from crown to chin, with both ends on x = 0 for mirroring. The
 * scalp's widest point moves from 39 to about 40, so clipped hair covers the rim of the skin.
 */
const [babyHead, babyScalp] = head([
  [0, -39],
  [26, -32],
  [39, -9],
  [38, 13],
  [24, 32],
  [0, 38],
])

const babyHairs = {
  /** Hardly any yet: one curl. */
  curl: (tone) => line('M-3-37C-8-47 3-53 8-47C11-42 5-39 3-43', tone.base, 4),
  // The first shape is larger than the head and is trimmed by the scalp; its lower edge makes the
  // hairline. The second is left unclipped so that it can rise above the crown.
  short: (tone) =>
    inside(babyScalp, fill('M-42-4C-34-10-28-18-25-25C-12-17 14-17 27-25C30-18 35-10 42-4V-44H-42Z', tone.base)) +
    fill('M-10-37C-8-45 0-48 7-46C4-44 4-41 8-38Z', tone.base),
  curly: (tone) =>
    [
      [-30, -20, 10],
      [-20, -31, 11],
      [-6, -37, 11],
      [9, -37, 11],
      [22, -30, 11],
      [31, -19, 10],
    ]
      .map(([x, y, r]) => fill(circle(x, y, r), tone.base))
      .join('') +
    [
      [-23, -34],
      [-8, -41],
      [7, -41],
      [20, -33],
    ]
      .map(([x, y]) => line(`M${x - 3} ${y + 1}c1-4 6-4 7-1`, tone.light, 2))
      .join(''),
  /** Two little bunches. */
  bunches: (tone) =>
    [-1, 1]
      .map((side) =>
        place(
          solid(ellipse(0, 0, 9, 11), tone, { shade: [-2, -2] }) + fill(circle(2, 9, 4), c.gold.base),
          side * 27,
          -38,
          { turn: side * 38 },
        ),
      )
      .join('') + inside(babyScalp, fill('M-42-6C-30-12-8-20-2-32C4-20 30-12 42-6V-44H-42Z', tone.base)),
  /** A few soft strands that stand up. */
  tuft: (tone) =>
    fill(
      'M-16-35C-18-42-14-48-9-51C-9-47-7-45-4-44C-4-50 0-55 6-57C5-52 7-48 10-46C13-49 17-50 21-49C18-46 17-42 17-35C6-40-6-40-16-35Z',
      tone.base,
    ),
  /** Down to the chin, cut straight across the forehead. */
  bob: (tone) =>
    solid(
      'M-45 22C-52-14-42-47 0-47C42-47 52-14 45 22C43 31 33 31 31 23C30 10 33-3 29-17C12-12-12-12-29-17C-33-3-30 10-31 23C-33 31-43 31-45 22Z',
      tone,
      { shade: [-3, -2] },
    ),
}

/** A baby's head, 80 wide around 0, 0. `look` moves the eyes towards what they look at. */
export function babyFace({
  skin = c.skins.honey,
  hair = c.hairs.brown,
  style = 'curl',
  eye = 'open',
  mouth = 'smile',
  look = [0, 0],
  crumbs = false,
} = {}) {
  // Ears come first so that the head hides their inner halves. They are shifted, not flipped,
  // which keeps the shade on the same side of both. Eyes follow the hair, so no style can cover
  // them.
  return (
    [-1, 1].map((side) => place(solid(ellipse(0, 0, 7, 8.5), skin, { shade: [-1.5, -2] }), side * 39, 6)).join('') +
    solid(babyHead, skin, { shade: [-5, -4] }) +
    babyHairs[style](hair) +
    place(eyes[eye](15, 4), ...look) +
    blush(25, 14) +
    line('M-2 10.5c1 1.5 3 1.5 4 0', skin.dark, 2.4) +
    mouths[mouth](18) +
    (crumbs
      ? fill(
          curve([
            [16, 21],
            [21, 19],
            [25, 22],
            [23, 27],
            [17, 27],
          ]),
          c.carrot.base,
        ) + fill(circle(13, 29, 1.8), c.carrot.base)
      : '')
  )
}

const [adultHead, adultScalp] = head([
  [0, -38],
  [22, -32],
  [30, -10],
  [28, 12],
  [16, 31],
  [0, 37],
])

/**
 * These return a pair, while `babyHairs` returns one string. The tables can't share entries:
 * destructuring a string would yield just its first two characters.
 */
const adultHairs = {
  /** Each style has what lies behind the head and what falls over the forehead. */
  bun: (tone) => [
    solid(circle(4, -47, 14), tone, { shade: [-3, -3] }) +
      solid(
        curve(
          mirrored([
            [0, -46],
            [26, -38],
            [35, -12],
            [31, 6],
            [0, 10],
          ]),
        ),
        tone,
        { shade: [-4, -2] },
      ),
    inside(adultScalp, fill('M-34 2C-26-4-16-14-10-26C0-14 20-8 34-4V-44H-34Z', tone.base)),
  ],
  long: (tone) => [
    solid(
      curve(
        mirrored([
          [0, -46],
          [27, -38],
          [37, -10],
          [38, 22],
          [42, 48],
          [24, 56],
          [0, 50],
        ]),
      ),
      tone,
      { shade: [-5, -2] },
    ),
    inside(adultScalp, fill('M-34 6C-28-6-22-16-2-27C6-14 24-8 34 4V-44H-34Z', tone.base)),
  ],
  // The points go all the way round because this outline is not symmetrical, unlike the mirrored
  // ones.
  short: (tone) => [
    solid(
      curve([
        [-34, -4],
        [-35, -24],
        [-22, -42],
        [2, -48],
        [25, -42],
        [35, -24],
        [34, -4],
        [0, 4],
      ]),
      tone,
      { shade: [-3, -2] },
    ),
    inside(adultScalp, fill('M-34 0C-28-6-25-14-24-22C-8-16 12-18 24-26C25-16 28-6 34 0V-44H-34Z', tone.base)),
  ],
  // The ellipse fills the middle of the ring of curls, so no gap opens between them and the head.
  curly: (tone) => [
    [
      [-30, -2],
      [-36, -16],
      [-31, -31],
      [-18, -42],
      [0, -47],
      [18, -42],
      [31, -31],
      [36, -16],
      [30, -2],
    ]
      .map(([x, y]) => solid(circle(x, y, 14), tone, { shade: [-3, -3] }))
      .join('') + fill(ellipse(0, -14, 30, 26), tone.base),
    [
      [-20, -29],
      [-7, -33],
      [8, -33],
      [21, -28],
    ]
      .map(([x, y]) => fill(circle(x, y, 9), tone.base))
      .join(''),
  ],
  // `hair` colours the cloth here, and its `dark` still draws the brows.
  scarf: (tone) => [
    solid(
      curve(
        mirrored([
          [0, -47],
          [27, -39],
          [37, -12],
          [35, 18],
          [34, 44],
          [0, 56],
        ]),
      ),
      tone,
      { shade: [-5, -3] },
    ),
    inside(adultScalp, fill('M-34 20C-24 8-24-12-16-24C-8-30 8-30 16-24C24-12 24 8 34 20V-44H-34Z', tone.base)),
  ],
}

/** A grown-up's head, 60 wide around 0, 0. `beard` takes the hair's tone. */
export function adultFace({
  skin = c.skins.honey,
  hair = c.hairs.brown,
  style = 'bun',
  eye = 'open',
  mouth = 'smile',
  look = [0, 0],
  beard = false,
  glasses = false,
} = {}) {
  const [behind, over] = adultHairs[style](hair)
  // Ears are drawn over `behind`, so they would lie on top of long hair or a scarf. A new style
  // that covers the sides must be added to this condition.
  const ears =
    style === 'scarf' || style === 'long'
      ? ''
      : [-1, 1].map((side) => place(solid(ellipse(0, 0, 5.5, 7), skin, { shade: [-1, -2] }), side * 30, 2)).join('')
  // The beard's patch of skin at 0, 18 keeps the mouth at 17 readable. Glasses come last, around
  // the eyes' resting places at -12 and 12; `look` moves the eyes but not the frames, so keep it
  // small.
  return (
    behind +
    ears +
    solid(adultHead, skin, { shade: [-5, -3] }) +
    (beard
      ? inside(adultScalp, fill('M-34 0C-26 4-22 12-14 12C-6 9 6 9 14 12C22 12 26 4 34 0V44H-34Z', hair.base)) +
        fill(ellipse(0, 18, 9, 4.5), skin.base)
      : '') +
    over +
    [-12, 12].map((x) => line(`M${x - 5}-8.5c2.5-2.5 7-2.5 9.5 0`, hair.dark, 2.2)).join('') +
    place(eyes[eye](12, 1), ...look) +
    (beard ? '' : blush(19, 11)) +
    line('M-2 8c1 2 3 2 4 0', skin.dark, 2.4) +
    mouths[mouth](17) +
    (glasses
      ? line(
          'M-20 1a8 8 0 1 0 16 0a8 8 0 1 0-16 0M4 1a8 8 0 1 0 16 0a8 8 0 1 0-16 0M-4 0C-2-2 2-2 4 0',
          c.navy.base,
          2.2,
        )
      : '')
  )
}
