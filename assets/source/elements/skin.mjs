import { circle, curve, ellipse, fill, line, solid } from './shapes.mjs'

const shape = curve([
  [-70, -17, 0.4],
  [-46, -18],
  [-30, -15],
  [-12, -18],
  [12, -16],
  [29, -11],
  [29, 11],
  [12, 16],
  [-12, 18],
  [-30, 15],
  [-46, 18],
  [-70, 17, 0.4],
])

/** A baby's arm, its inner side up: the sleeve ends at -46, the wrist lies at 29. `on` lies on the skin. */
export const babyArm = (skin, sleeve, on = '') =>
  solid(ellipse(42, 1, 16, 16.5), skin, { shade: [-2, -3] }) +
  line('M54-7C50-8 47-7 45-5M56 1C51 0 48 1 46 3M54 9C50 8 47 9 46 11', skin.dark, 2) +
  solid(ellipse(38, -10, 10, 6.5), skin, { shade: [-0.5, -1.5] }) +
  solid(shape, skin, { shade: [0, -4], on: line('M-30-14C-28-10-27-7-27-4', skin.dark, 2.2) + on }) +
  line('M29-9C31-4 31 4 29 9', skin.dark, 2.2) +
  solid('M-80-23H-50C-45-23-45 23-50 23H-80Z', sleeve, { shade: [-3, -4] })

/**
 * Irritated skin is pink to red on light skin; on dark skin it looks darker and violet, and redness hardly shows.
 * `dry` is a patch, `sore` its inflamed part, `scratch` the trace of a nail, `flake` a scale.
 */
const irritated = {
  light: { dry: '#F4AE9C', sore: '#E78673', scratch: '#CB5F4C', flake: '#FFF5EE' },
  dark: { dry: '#86493F', sore: '#6B343A', scratch: '#4E222A', flake: '#D8B29B' },
}

const dots = (color, list) => list.map(([x, y, r]) => fill(circle(x, y, r), color)).join('')
const flakes = (color, list) => list.map(([x, y]) => line(`M${x} ${y}c1-.8 2.4-1 3.6-.8`, color, 1.2)).join('')

/** Small dry patches, hardly red. */
export const mildEczema = (tone) => {
  const { dry, flake } = irritated[tone]
  return (
    fill(
      curve([
        [-21, -3],
        [-16, -9],
        [-9, -8],
        [-4, -10],
        [1, -5],
        [-2, 0],
        [-5, 5],
        [-12, 3],
        [-18, 4],
      ]),
      dry,
    ) +
    fill(
      curve([
        [10, 5],
        [14, 2],
        [19, 4],
        [18, 8],
        [13, 9],
      ]),
      dry,
    ) +
    dots(dry, [
      [5, -8, 1.3],
      [3, 2, 1.4],
      [-23, 3, 1.2],
      [-8, 9, 1.3],
      [8, 0, 1],
      [21, 0, 1.1],
    ]) +
    flakes(flake, [
      [-16, -4],
      [-9, -5],
      [-12, 0],
      [-5, -1],
      [13, 5.5],
    ])
  )
}

/** A large patch, sore and scratched. */
export const severeEczema = (tone) => {
  const { dry, sore, scratch, flake } = irritated[tone]
  return (
    fill(
      curve([
        [-42, -4],
        [-35, -12],
        [-25, -10],
        [-16, -15],
        [-4, -13],
        [6, -14],
        [15, -9],
        [24, -7],
        [25, 2],
        [19, 9],
        [9, 9],
        [0, 14],
        [-12, 11],
        [-22, 13],
        [-32, 9],
        [-41, 6],
      ]),
      dry,
    ) +
    [
      [
        [-35, -3],
        [-30, -8],
        [-22, -6],
        [-21, 1],
        [-26, 6],
        [-33, 4],
      ],
      [
        [-15, -7],
        [-7, -10],
        [2, -8],
        [6, -2],
        [2, 5],
        [-6, 8],
        [-13, 5],
        [-12, -1],
      ],
      [
        [12, -5],
        [18, -4],
        [21, 1],
        [15, 5],
        [11, 1],
      ],
    ]
      .map((points) => fill(curve(points), sore))
      .join('') +
    dots(sore, [
      [-38, 3, 1.5],
      [-17, 8, 1.8],
      [8, -10, 1.6],
      [9, 6, 1.6],
      [-20, -10, 1.4],
    ]) +
    line('M-18-8C-10-4-6 2-5 9M-10-10C-3-6 2 0 3 7M-2-11C5-7 9-2 10 4', scratch, 1.1) +
    flakes(flake, [
      [-39, 0],
      [-32, -8],
      [-20, -10.5],
      [-24, 9],
      [-8, 10],
      [2, -11],
      [12, -6.5],
      [11, 7],
      [-30, 0],
      [19, -6],
    ])
  )
}
