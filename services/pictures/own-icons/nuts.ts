/*
 * Draws nuts as strings of SVG on a canvas of 128 by 128. One large nut of a kind is built from a
 * dark shape, a lighter one over it, then grooves and a highlight; the icons set down smaller,
 * turned copies of it. Because the parts are plain strings, the same nut serves both its own icon
 * and the mixed one.
 */
import { ball, circle, copy, ellipse, group, line, path } from './shapes'

/**
 * The grooves are partly transparent, so they tint the skin instead of cutting through it.
 */
const almondNut =
  path('M64 12C92 36 104 66 96 92C89 114 39 114 32 92C24 66 36 36 64 12Z', '#A9622F') +
  path('M62 17C87 40 97 66 90 88C84 106 42 107 36 90C29 68 38 40 62 17Z', '#CC8548') +
  ['M62 26C54 48 50 72 53 98', 'M64 24C66 48 68 74 66 101', 'M68 30C78 50 82 72 78 96', 'M55 36C44 54 40 72 42 90']
    .map((d) => line(d, '#A9622F', 2.2, 0.65))
    .join('') +
  line('M50 44C43 56 40 68 40 76', '#fff', 4, 0.3)

/**
 * No outline here: the body is one thick curved stroke. A stroke of 31 over one of 37 leaves about
 * 3 of the darker colour on either side, and the slight shift to the upper left makes the lower
 * right edge wider.
 */
const cashewNut =
  line('M36 34C24 74 62 108 98 82', '#C99A5C', 37) +
  line('M35 33C23 72 61 105 96 80', '#EFCF98', 31) +
  line('M30 40C27 66 48 88 72 88', '#FBE8C4', 8, 0.9) +
  line('M46 38C42 62 62 80 86 72', '#D3A868', 2.5, 0.7)

/**
 * The lighter ellipse is smaller and moved by 2, so the dark edge is 1 wide on the left (34 to 35)
 * and 5 on the right (89 to 94), as if light came from the upper left.
 */
const pecanNut =
  ellipse(64, 64, 30, 50, '#7C431E') +
  ellipse(62, 62, 27, 46, '#A8632F') +
  line('M62 20C59 48 59 78 62 106', '#6A3715', 5) +
  ['M48 30C40 50 40 76 48 96', 'M76 30C84 50 84 76 76 96', 'M55 24C48 50 48 78 55 102', 'M69 24C76 50 76 78 69 102']
    .map((d) => line(d, '#7C431E', 3, 0.8))
    .join('') +
  line('M44 44C41 56 41 66 43 76', '#fff', 3.5, 0.28)

/**
 * The pale cap is painted over the shell and begins and ends at the shell's own points, 22 80 and
 * 106 80. The grooves end at about y 70, just above it.
 */
const hazelnutNut =
  path('M64 10C98 26 112 56 106 80C98 110 30 110 22 80C16 56 30 26 64 10Z', '#8F4E22') +
  path('M62 14C92 30 104 56 99 76C92 102 36 103 28 79C22 57 33 31 62 14Z', '#BC7238') +
  path('M22 80C30 110 98 110 106 80C92 70 36 70 22 80Z', '#E0BD8D') +
  path('M30 92C46 106 82 106 98 92C84 101 44 101 30 92Z', '#C79C66') +
  ['M60 20C48 38 44 54 44 70', 'M66 20C68 38 68 54 66 69', 'M72 24C86 40 90 56 88 71']
    .map((d) => line(d, '#8F4E22', 2, 0.5))
    .join('') +
  line('M42 38C35 48 32 58 32 66', '#fff', 5, 0.35)

/**
 * The seam down the middle is the widest line; three thinner wrinkles lie on either side of it.
 */
const walnutNut =
  circle(64, 64, 48, '#8D6238') +
  circle(62, 62, 44, '#BD8F5C') +
  line('M64 16C56 40 72 60 62 82C58 94 62 104 64 110', '#8D6238', 6) +
  [
    'M50 26C36 34 46 44 34 50C26 54 30 64 24 68',
    'M50 44C42 52 52 60 42 68C34 74 42 84 36 92',
    'M54 72C46 80 54 88 50 100',
    'M78 24C90 32 78 42 92 48C102 52 96 62 104 68',
    'M76 46C86 54 74 62 86 70C94 76 86 84 92 92',
    'M74 76C82 82 74 90 80 100',
  ]
    .map((d) => line(d, '#8D6238', 3.5, 0.75))
    .join('') +
  line('M32 42C36 34 42 28 49 25', '#fff', 4.5, 0.35)

/**
 * Both halves of the shell start at 64 16, and the green kernel is painted over the place where
 * they part.
 */
const pistachioNut =
  ellipse(64, 66, 34, 50, '#C9A878') +
  path('M64 16C42 22 30 44 30 66C30 94 44 112 60 116C46 88 46 44 64 16Z', '#F0DDB8') +
  path('M64 16C86 22 98 44 98 66C98 94 84 112 68 116C82 88 82 44 64 16Z', '#E3CA9D') +
  path('M64 24C49 48 49 88 63 112C79 88 79 48 64 24Z', '#7FA345') +
  path('M63 30C53 52 53 84 62 104C69 82 69 52 63 30Z', '#A9C96B') +
  line('M38 52C36 62 36 72 39 82', '#fff', 4, 0.5)

/**
 * The lighter facet shares the corners 18 84 and 110 28 with the body, so the two must be moved
 * together.
 */
const brazilNut =
  path('M18 84C26 40 62 18 110 28C104 70 74 104 30 106C22 104 17 96 18 84Z', '#5B3A24') +
  path('M18 84C26 40 62 18 110 28C82 44 50 62 18 84Z', '#8A5D3B') +
  path('M24 76C34 46 64 26 98 30C74 40 48 56 24 76Z', '#A87750') +
  line('M30 96C56 88 84 66 98 44', '#3F2716', 3, 0.6) +
  line('M40 60C50 46 64 38 78 35', '#fff', 3.5, 0.3)

const brazilKernel =
  ball(64, 64, 44, 24, '#FBEFD6', '#DDBF8C', -24) + line('M32 80C50 76 76 64 94 46', '#C79C66', 3, 0.7)

/**
 * Two nuts above and one below, which is joined last and lies in front. The turns differ so that
 * the copies do not look stamped; kinds whose shape needs other places set their own below.
 */
const three = (nut: string) => copy(nut, 40, 50, 0.62, -24) + copy(nut, 90, 46, 0.58, 28) + copy(nut, 66, 86, 0.66, 84)

/**
 * Names that recipes look up. The mixed icon takes six kinds at scales from 0.46 to 0.56, small
 * enough to share the canvas, and leaves out the Brazil nut.
 */
export const nuts = {
  almond: three(almondNut),
  cashew: copy(cashewNut, 42, 44, 0.62, 10) + copy(cashewNut, 88, 58, 0.62, 140) + copy(cashewNut, 52, 92, 0.62, -50),
  pecan: copy(pecanNut, 36, 58, 0.76, -18) + copy(pecanNut, 88, 50, 0.74, 24) + copy(pecanNut, 66, 92, 0.74, 82),
  hazelnut:
    copy(hazelnutNut, 38, 46, 0.6, -16) + copy(hazelnutNut, 92, 50, 0.56, 20) + copy(hazelnutNut, 64, 90, 0.62, 4),
  walnut: copy(walnutNut, 42, 46, 0.7) + copy(walnutNut, 84, 80, 0.82, 40),
  pistachio:
    copy(pistachioNut, 36, 56, 0.7, -26) + copy(pistachioNut, 88, 44, 0.66, 30) + copy(pistachioNut, 70, 90, 0.7, 76),
  'brazil-nut': copy(brazilNut, 52, 46, 0.74) + copy(brazilKernel, 78, 92, 0.84),
  'mixed-nuts': group(
    '',
    copy(walnutNut, 36, 40, 0.52),
    copy(hazelnutNut, 92, 38, 0.5, 14),
    copy(cashewNut, 64, 62, 0.5, 20),
    copy(almondNut, 32, 88, 0.52, -40),
    copy(pecanNut, 98, 82, 0.56, 30),
    copy(pistachioNut, 66, 102, 0.46, 80),
  ),
}
