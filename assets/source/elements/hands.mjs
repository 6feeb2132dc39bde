import { line, place } from './shapes.mjs'

// A baby's hand as its parent sees it, about 30 across. The wrist lies below 0, 0; turn and flip at will.

/** Strokes that melt into one body, with its shade along the lower right. */
const body = (strokes, { base, dark }) =>
  strokes.map(([path, width]) => line(path, dark, width)).join('') +
  place(strokes.map(([path, width]) => line(path, base, width - 1.6)).join(''), -1, -1.2)

const creases = (path, { dark }) => line(path, dark, 1.7)

/** Closed around something that stands upright in it. */
export const fist = (skin, held = '') =>
  body([['M0 1v1', 24]], skin) +
  held +
  body(
    [
      ['M-8-8.500H7', 9],
      ['M-9.500-2H8.500', 9],
      ['M-9 4.500H8', 9],
      ['M-6.500 10.500H5.500', 8.5],
    ],
    skin,
  ) +
  creases('M-6.500-5.700H4.500M-7.500 .800H5.500M-6.500 7.100H4.500', skin)

/** Thumb and finger hold a crumb at 0, -20; the other fingers stand off. */
export const pinch = (skin, held = '') =>
  body(
    [
      ['M5-5C9-11 12-14 15-15', 8.5],
      ['M6-1C12-4 16-5 19-4', 8.5],
      ['M6 4C11 4 15 5 18 7', 8.5],
    ],
    skin,
  ) +
  held +
  body(
    [
      ['M1 4v1', 26],
      ['M4-4C8-10 7-15 2.500-17.500', 9],
      ['M-7 1C-13-5-11-13-4.500-16.500', 9],
    ],
    skin,
  )

/** Spread, its palm to the front. */
export const open = (skin) =>
  body(
    [
      ['M0 3v1', 25],
      ['M-6-3L-8.500-12', 9],
      ['M-.500-4L0-15.500', 9],
      ['M5-3L8.500-12.500', 9],
      ['M8 1L14.500-6', 8.5],
      ['M-7 5C-12 4-14 2-16-1', 9],
    ],
    skin,
  ) + creases('M-5 9C-1 11 4 10 6 6', skin)

/** Lying on the table, its fingers to the front (below 0, 0), its wrist behind. */
export const resting = (skin) =>
  body(
    [
      ['M-1-2h2', 24],
      ['M-8.500 4v4', 9],
      ['M-2.800 5v6', 9],
      ['M3.300 5v5.500', 9],
      ['M9 3v4', 8.5],
    ],
    skin,
  ) + creases('M-6 7v4.500M.200 8v5M6.200 7v4', skin)
