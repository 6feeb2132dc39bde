import * as c from './palette.mjs'
import { box, circle, curve, ellipse, fill, line, mirrored, place, solid } from './shapes.mjs'
import { teddy } from './things.mjs'

// What lies about where a baby lives, drawn around 0, 0.

/** A baby's bottle, half full. */
export const bottle = () =>
  solid('M-6-34C-6-43 6-43 6-34L9-24H-9Z', c.kernel, { shade: [-2, 0] }) +
  solid(box(-16, -26, 32, 13, 5), c.gold, { shade: [-3, -2] }) +
  solid(box(-21, -14, 42, 58, 13), { base: c.sea.light, dark: c.sea.base }, { shade: [-4, -2] }) +
  fill('M-16 8H17V30C17 36 13 39 9 39H-8C-13 39-16 36-16 30Z', c.milk.base) +
  line('M8-2h8M8 10h8M8 22h8', c.sea.dark, 2.6)

/** A baby's first toy: three soft rings on a pin. */
export const stackingRings = () =>
  line('M0 34V-30', c.nut.base, 9) +
  [
    [30, 38, c.sea],
    [10, 31, c.leaf],
    [-9, 24, c.gold],
  ]
    .map(([y, half, tone]) => solid(box(-half, y - 10, 2 * half, 20, 10), tone, { shade: [-3, -3] }))
    .join('') +
  solid(circle(0, -32, 12), c.tomato, { shade: [-2.5, -2.5] })

/** The whole bear, sitting; its head is `teddy`. */
export const teddyBear = () => {
  const fur = c.nut
  const paw = (x, y, r) => solid(circle(x, y, r), fur, { shade: [-2.5, -2.5] })
  return (
    solid(
      curve(
        mirrored([
          [0, 14],
          [22, 22],
          [29, 46],
          [18, 68],
          [0, 72],
        ]),
      ),
      fur,
      { shade: [-5, -4] },
    ) +
    fill(ellipse(-1, 48, 16, 17), c.kernel.base) +
    [-1, 1]
      .map((side) => paw(side * 27, 34, 10) + paw(side * 22, 68, 14) + fill(circle(side * 22, 69, 7), c.kernel.base))
      .join('') +
    place(teddy(), 0, 0, { scale: 0.8 })
  )
}

/** The end of a rolled towel. */
export const towelRoll = (tone = c.white) =>
  solid(circle(0, 0, 22), tone, { shade: [-3, -3] }) +
  line('M15-2C15-12 6-17-2-16C-12-15-16-6-14 3C-12 11-3 14 4 11C10 8 11 0 6-5C1-9-6-6-6 0', tone.dark, 3)

/** A strip on the wall that shows how much a child has grown. */
export const growthChart = (height = 170) =>
  solid(box(-15, 0, 30, height, 6), c.gold, { shade: [-3, -2] }) +
  Array.from({ length: Math.floor((height - 10) / 11) }, (_, at) =>
    line(`M-13 ${12 + at * 11}h${at % 4 === 0 ? 14 : 7}`, c.white.base, 2.6),
  ).join('')

/** Food that has landed where it shouldn't. */
export const splash = (tone) =>
  solid(
    curve([
      [-13, 0],
      [-9, -7],
      [-2, -6],
      [4, -11],
      [10, -7],
      [9, 0],
      [13, 5],
      [7, 10],
      [0, 7],
      [-7, 10],
    ]),
    tone,
    { shade: [-1.5, -1.5] },
  ) +
  fill(circle(17, -3, 2.4), tone.base) +
  fill(circle(-13, -10, 1.8), tone.base)
