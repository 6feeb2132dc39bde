/*
 * Draws fruits as strings of SVG on a canvas of 128 by 128. A single fruit is drawn large and
 * upright first, then set down two or three times, smaller and turned, to make an icon; plum,
 * papaya and cut orange are drawn in place. What is joined later lies in front, so shadows and
 * outlines come first and highlights near the end.
 */
import { ball, circle, copy, ellipse, group, heap, leaf, line, path, spread } from './shapes'

/**
 * Eighteen balls in rows of 4, 5, 4, 3 and 2 over a dark body that shows between them. The rows
 * run from top to bottom, so lower balls overlap upper ones, and the leaves come last to cover the
 * top row. The zero defaults only satisfy the type checker; all points have both numbers.
 */
const raspberryFruit =
  path('M64 116C36 104 22 74 26 48C30 34 98 34 102 48C106 74 92 104 64 116Z', '#A81D4A') +
  [
    [36, 44],
    [54, 40],
    [74, 40],
    [92, 44],
    [30, 60],
    [46, 57],
    [64, 55],
    [82, 57],
    [98, 60],
    [37, 75],
    [55, 73],
    [73, 73],
    [91, 75],
    [46, 90],
    [64, 90],
    [82, 90],
    [55, 104],
    [73, 104],
  ]
    .map(([x = 0, y = 0]) => ball(x, y, 11, 10.5, '#E5446D', '#B9234F'))
    .join('') +
  [-62, -34, 0, 34, 62].map((turn) => leaf(64, 36, 30, turn, '#7DBB5B', '#5F9D43')).join('') +
  line('M64 36C64 26 68 18 74 14', '#5F9D43', 5)

/**
 * The outer outline is the same path as in figHalf, so that whole and cut fruit match in shape.
 * Change both together.
 */
const figWhole =
  path(
    'M66 12C60 12 60 26 58 34C34 46 20 66 24 88C30 116 98 116 104 88C108 66 94 46 72 34C72 26 72 12 66 12Z',
    '#4E2F5E',
  ) +
  path(
    'M64 20C62 30 62 36 58 40C38 50 26 68 30 86C36 108 88 108 92 84C94 64 84 48 70 40C66 34 66 28 64 20Z',
    '#73498A',
  ) +
  ['M60 42C44 60 42 84 50 102', 'M68 42C78 60 82 84 76 102'].map((d) => line(d, '#4E2F5E', 2.5, 0.6)).join('') +
  line('M40 66C36 74 36 82 39 89', '#fff', 5, 0.3)

/**
 * Painted from the outside in: skin, pale flesh, red pulp, its lighter core, then 26 seeds. The
 * skin has the colour that fills the whole fig.
 */
const figHalf =
  path(
    'M66 12C60 12 60 26 58 34C34 46 20 66 24 88C30 116 98 116 104 88C108 66 94 46 72 34C72 26 72 12 66 12Z',
    '#73498A',
  ) +
  path(
    'M65 26C64 36 62 40 58 44C40 54 30 70 34 86C40 104 88 104 94 86C98 70 88 54 72 44C68 40 66 36 65 26Z',
    '#F6E7CF',
  ) +
  ellipse(64, 78, 23, 21, '#D9576A') +
  ellipse(64, 76, 12, 12, '#F08E8C') +
  spread(26, 64, 77, 20, 18)
    .map(([x, y]) => circle(x, y, 1.5, '#FBE3B0'))
    .join('')

/**
 * Stands upright, 25 by 46 in radius around 64 64; the icon lays its copies at different angles.
 */
const dateFruit =
  ellipse(64, 64, 25, 46, '#5A2E16') +
  ellipse(62, 62, 22, 42, '#8D4E27') +
  ['M54 28C48 48 50 78 56 100', 'M66 26C64 50 68 76 66 102', 'M76 34C80 52 78 76 74 94']
    .map((d) => line(d, '#5A2E16', 3, 0.6))
    .join('') +
  line('M47 44C45 54 45 62 46 70', '#fff', 4.5, 0.35) +
  ellipse(64, 19, 7, 4, '#D9B27A')

/**
 * Drawn around 0 0 and not around 64 64 like the other fruits, so it is placed by its own
 * transform. The rotation applies before the shift, which turns a raisin about its own middle
 * instead of swinging it around the canvas.
 */
const raisinFruit = (x: number, y: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    ellipse(0, 0, 17, 12, '#38203A'),
    ellipse(-1, -1.5, 15, 10, '#5E3A5C'),
    line('M-10 -2C-4 -6 2 2 10 -3', '#38203A', 2.4, 0.8),
    line('M-8 4C-2 1 4 7 9 3', '#38203A', 2, 0.7),
    line('M-9 -6L-3 -8', '#fff', 2, 0.4),
  )

/**
 * One wedge pointing up, repeated in steps of 45 degrees. It starts 3 from the centre, which
 * leaves a pale star between the tips. For the radius of 32 used below it ends at 0.92 × 32 =
 * 29.44, inside the pale circle of 33, so a ring of pith stays visible.
 */
const segments = (x: number, y: number, radius: number) =>
  [0, 45, 90, 135, 180, 225, 270, 315]
    .map((turn) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        path(
          `M0 -3C${radius * 0.34} ${-radius * 0.5} ${radius * 0.36} ${-radius * 0.86} 0 ${-radius * 0.92}C${-radius * 0.36} ${-radius * 0.86} ${-radius * 0.34} ${-radius * 0.5} 0 -3Z`,
          '#FFA63D',
        ),
      ),
    )
    .join('')

/**
 * Within an entry the order is that of depth: the cut half of the orange is joined after the whole
 * one and covers part of it, and later raisins lie on earlier ones. Keys must equal the icon names
 * in the recipes.
 */
export const fruits = {
  'cut-orange':
    ball(50, 50, 40, 40, '#FF9A2B', '#E27A10') +
    leaf(54, 14, 26, 66, '#7DBB5B', '#5F9D43') +
    circle(84, 84, 37, '#F28A1C') +
    circle(84, 84, 33, '#FFE9C7') +
    segments(84, 84, 32),
  raspberry: copy(raspberryFruit, 46, 60, 0.68, -14) + copy(raspberryFruit, 88, 78, 0.62, 16),
  plum:
    leaf(66, 26, 40, 62, '#7DBB5B', '#5F9D43') +
    line('M62 30C62 20 64 14 68 9', '#7A5230', 5) +
    ball(62, 74, 46, 45, '#8A4FA3', '#5F2F78') +
    line('M62 30C48 50 46 84 58 117', '#5F2F78', 4, 0.7),
  papaya: group(
    'rotate(34 64 64)',
    path('M64 6C84 10 102 44 102 74C102 102 86 120 64 120S26 102 26 74C26 44 44 10 64 6Z', '#E0902F'),
    path('M64 6C82 10 98 44 98 74C98 100 84 116 64 116S30 100 30 74C30 44 46 10 64 6Z', '#B8C25A'),
    path('M64 12C80 18 92 46 92 74C92 96 80 110 64 110S36 96 36 74C36 46 48 18 64 12Z', '#FF9A4D'),
    path('M64 40C76 46 80 62 80 76C80 90 74 98 64 98S48 90 48 76C48 62 52 46 64 40Z', '#F9C270'),
    heap(spread(24, 64, 72, 13, 23), (x, y) => ball(x, y, 4.6, 4.6, '#4A4048', '#29222A')),
  ),
  fig: copy(figWhole, 46, 54, 0.78, -10) + copy(figHalf, 84, 80, 0.72, 12),
  date: copy(dateFruit, 38, 58, 0.78, -20) + copy(dateFruit, 88, 54, 0.76, 26) + copy(dateFruit, 66, 90, 0.78, 80),
  raisin: heap(
    [
      [40, 50, 20],
      [70, 42, -30],
      [96, 56, 40],
      [26, 72, -40],
      [56, 68, 10],
      [84, 76, -14],
      [42, 92, 30],
      [70, 96, -24],
      [102, 88, 16],
    ],
    (x, y, turn) => raisinFruit(x, y, turn),
  ),
}
