import * as c from './palette.mjs'
import { box, curve, ellipse, fill, line, place, solid } from './shapes.mjs'

// Food as a baby gets it: cooked soft and cut so that a fist can hold it, nothing small and round.
// Pieces stand upright around 0, 0 and are about 60 high; whatever holds them may turn them.

/** A long piece of cooked vegetable or fruit, its upper end gnawed at when `bitten`. */
export const stick = (tone, { bitten = false, length = 58, width = 14 } = {}) => {
  const top = -length / 2
  const w = width / 2
  const path = bitten
    ? `M${-w} ${top + 7}C${-w} ${top + 2} ${-w + 3} ${top + 6} ${-w / 3} ${top + 5}C0 ${top + 4} 1 ${top} ${w / 2} ${top + 1}C${w} ${top + 2} ${w} ${top + 4} ${w} ${top + 8}V${-top - 5}C${w} ${-top + 1} ${-w} ${-top + 1} ${-w} ${-top - 5}Z`
    : box(-w, top, width, length, w * 0.7)
  return solid(path, tone, { shade: [-3.5, -2], on: line(`M${-w * 0.35} ${top + 15}V${top + 24}`, tone.light, 3) })
}

/** A strip of tender meat with the marks of the grill. */
export const meatStrip = () =>
  solid(
    curve([
      [-13, -27, 0.3],
      [-2, -30],
      [12, -28, 0.3],
      [14, -8],
      [12, 10],
      [14, 28, 0.3],
      [1, 30],
      [-12, 28, 0.3],
      [-13, 4],
    ]),
    c.yam,
    { shade: [-3.5, -2.5], on: line('M-16-10L16-20M-16 6L16-4M-16 22L16 12', c.bark.base, 3.6) },
  )

/** Half a banana that keeps its peel where the hand goes. */
export const bananaInPeel = () =>
  solid(
    curve([
      [-9, 6],
      [-9, -16],
      [-6, -30],
      [1, -34],
      [8, -28],
      [10, -12],
      [9, 6],
    ]),
    c.kernel,
    { shade: [-4, -1], on: line('M-3-20V-6', c.kernel.light, 3) },
  ) +
  fill('M7-2C16-2 19 4 20 12C13 13 8 9 5 4Z', c.banana.light) +
  solid('M-11-4C-6 1-3-4 0 1C3-4 7 1 11-4C13 10 10 26 3 32C0 34-4 33-6 30C-11 22-13 8-11-4Z', c.banana, {
    shade: [-4, -1],
  }) +
  fill('M-9-2C-17 0-20 6-21 14C-14 14-9 9-7 3Z', c.banana.dark)

/** A thick slice of avocado with a strip of its skin. */
export const avocadoSpear = () =>
  solid('M-7-31C6-25 13-10 12 4C11 18 5 28-6 32C-10 33-12 30-10 26C-4 12-4-10-10-25C-12-29-11-33-7-31Z', c.leaf, {
    shade: [-3, 0],
  }) +
  solid('M-9-29C2-22 7-9 7 3C7 15 2 25-7 30C-10 31-11 28-10 26C-4 12-4-10-10-25C-11-28-11-30-9-29Z', c.avocado, {
    shade: [-2.5, -1],
  })

/** Three fingers of toast under a smooth, thin spread. */
export const toast = (spread = c.nut) =>
  [-20, 0, 20]
    .map((x) =>
      place(
        solid(box(-8.5, -26, 17, 52, 5), c.nut, { shade: [-2.5, -2.5] }) +
          fill(box(-6.5, -24, 12, 47, 4), c.kernel.base) +
          solid(
            curve([
              [-4.5, -19],
              [1, -22],
              [4, -15],
              [3, -2],
              [4.5, 12],
              [1, 19],
              [-4, 17],
              [-4, 2],
            ]),
            spread,
            { shade: [-1.5, -1] },
          ),
        x,
        Math.abs(x) * 0.08,
        { turn: x * 0.25 },
      ),
    )
    .join('')

/** One small soft piece, cut square. */
export const morsel = (tone) =>
  solid(box(-6.5, -5.5, 13, 11.5, 3.4), tone, { shade: [-2.4, -2.4], on: line('M-3.500-2.600h2.500', tone.light, 2) })

/** A few of them on a patch 60 wide. */
export const pieces = (...tones) =>
  [
    [-24, 3, 20],
    [-8, -7, -30],
    [-3, 8, 70],
    [14, -2, 8],
    [27, 6, -50],
  ]
    .map(([x, y, turn], index) => place(morsel(tones[index % tones.length]), x, y, { turn, scale: 1.15 }))
    .join('')

/** A plate from slightly above, 120 wide, and what lies on it. */
export const plate = (tone = c.sea, on = '') =>
  solid(ellipse(0, 3, 60, 20), tone, { shade: [-2, -4] }) +
  fill(ellipse(0, 0, 60, 19), tone.light) +
  fill(ellipse(0, 1, 47, 13.5), tone.base) +
  fill(ellipse(0, 2.5, 45.5, 12), tone.light) +
  on

/** A big slice of melon without its rind's hard edge. */
export const melon = () =>
  solid('M-34-14C-20 2 20 2 34-14C38-17 42-13 41-9C36 16 20 28 0 28C-20 28-36 16-41-9C-42-13-38-17-34-14Z', c.leaf, {
    shade: [-3, -3],
  }) +
  solid(
    'M-34-14C-20 2 20 2 34-14C37-16 38-13 37-10C32 10 18 20 0 20C-18 20-32 10-37-10C-38-13-37-16-34-14Z',
    c.salmon,
    {
      shade: [-3, -2],
    },
  ) +
  line('M-20 0C-10 7 8 8 18 2', c.salmon.light, 3)

/** A wedge of citrus fruit, its flesh to the front. */
export const wedge = (tone = c.banana) =>
  solid('M-34-10H34C37-10 39-8 38-5C33 14 18 25 0 25C-18 25-33 14-38-5C-39-8-37-10-34-10Z', tone, { shade: [-3, -3] }) +
  fill('M-31-7H31C28 9 16 19 0 19C-16 19-28 9-31-7Z', c.cream.light) +
  fill('M-27-5H-4L-11 13C-20 10-25 4-27-5ZM-1-5H1L7 14C3 16-4 16-8 14ZM4-5H27C25 4 20 10 11 13Z', tone.light)

/** A short fork, standing on its handle, with a soft piece on its prongs. */
export const fork = (piece) =>
  line('M0 2V36', c.slate.dark, 6.5) +
  place(line('M0 2V36', c.slate.base, 4), -0.8, 0) +
  line('M-8-38V-12M0-38V-8M8-38V-12', c.slate.base, 3.8) +
  solid('M-10-18H10V-13C10-5 4-4 3.500 6H-3.500C-4-4-10-5-10-13Z', c.slate, { shade: [-2, -1] }) +
  solid(box(-15, -31, 30, 19, 8), piece, { shade: [-3.5, -3.5], on: line('M-8-24h7', piece.light, 3) })
