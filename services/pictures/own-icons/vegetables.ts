/*
 * Builds the SVG markup of vegetables, herbs and a few other foods as finished strings, once, when
 * the module loads. The helpers above the exported object draw parts that recur, such as a pod, a
 * spear or a bunch of leaves, and the entries join them with the shared shape tools. The order of
 * joining is the order of painting, so whatever should lie in front has to come last. Coordinates
 * refer to the canvas of 128 by 128, and `copy` shrinks a whole drawing about its middle where it
 * would otherwise reach too far.
 */
import { ball, circle, copy, ellipse, group, heap, leaf, line, path, spread } from './shapes'

/**
 * One curve is stroked three times, each time thinner: 15 and then 10.5 leave a dark rim of 2.25
 * on both sides, and 2.5 gives the shine along the middle. It is passed straight to `map`, which
 * also hands over an index, so a second parameter here would receive that index.
 */
const pod = (d: string) => line(d, '#4E8A34', 15) + line(d, '#7DBB4F', 10.5) + line(d, '#BCE08E', 2.5, 0.8)

/**
 * The origin is the foot of the spear at y 118, and up is negative. The turn therefore swings the
 * tip while the foot stays: at x 40 and -10 degrees the tip goes from 40 to about 20. This lets
 * three spears fan out above one band. The stalk is painted before the head, which covers its
 * upper end.
 */
const spear = (x: number, turn: number) =>
  group(
    `translate(${x} 118) rotate(${turn})`,
    line('M0 -4L0 -66', '#5E9440', 16),
    line('M-1.500 -4L-1.500 -66', '#93C167', 11),
    path('M0 -114C14 -100 16 -78 8 -60L-8 -60C-16 -78 -14 -100 0 -114Z', '#5F8F4A'),
    path('M0 -112C9 -98 10 -84 0 -76C-10 -84 -9 -98 0 -112Z', '#86B168'),
    path('M-10 -72C-2 -84 -2 -90 0 -96C2 -90 2 -84 10 -72C6 -64 -6 -64 -10 -72Z', '#77A55B'),
    leaf(-6, -42, 14, -18, '#7BAA5C', '#5F8F4A'),
    leaf(6, -26, 14, 18, '#7BAA5C', '#5F8F4A'),
  )

/**
 * The two side leaves come first, so the upright one lies over them. Callers put this before the
 * root, whose body then hides the feet of the stems at x, y. The zeros are never used, since each
 * pair is complete.
 */
const tops = (x: number, y: number, light: string, dark: string, stem: string) =>
  [
    [-30, 46],
    [30, 44],
    [0, 52],
  ]
    .map(([turn = 0, length = 0]) => {
      // Half the leaf's length times the angle in radians, close to the true sideways reach at
      // such small angles. A turn of 30 and a length of 44 give about 11.5, so the stem ends 5.8
      // to the side and 17.6 up. The leaf starts 4.6 to the side and 13.2 up, a little lower, and
      // so covers the end of the stem without a gap.
      const tip = ((turn * Math.PI) / 180) * length * 0.5
      return (
        line(`M${x} ${y}Q${x} ${y - 12} ${x + tip * 0.5} ${y - length * 0.4}`, stem, 5) +
        leaf(x + tip * 0.4, y - length * 0.3, length, turn, light, dark, 0.38)
      )
    })
    .join('')

/**
 * Middles of the round bumps along the edge of a leaf, from the lower left over the top to the
 * lower right. The same points serve the dark and the light layer, so moving one moves both. `as
 * const` makes them fixed pairs, which is why they need no fallback values when taken apart.
 */
const CURLS = [
  [30, 84],
  [22, 66],
  [26, 48],
  [36, 32],
  [50, 20],
  [66, 16],
  [82, 22],
  [94, 34],
  [102, 50],
  [104, 68],
  [98, 84],
] as const

/**
 * The dark bumps lie at the bottom, the blade covers their inner parts, and smaller light bumps
 * follow. Those are pulled 12 percent of the way towards 64, 62, so that the dark shows mostly on
 * the outside: 30, 84 becomes about 34.1, 81.4, and the radius falls from 14 to 9.5. The veins
 * have to come last, or the blade would hide them.
 */
const curlyLeaf = (light: string, dark: string, vein: string) =>
  CURLS.map(([x, y]) => circle(x, y, 14, dark)).join('') +
  path('M64 104C30 100 22 66 36 42C50 20 82 20 94 44C106 68 98 100 64 104Z', light) +
  CURLS.map(([x, y]) => circle(x + (64 - x) * 0.12, y + (62 - y) * 0.12, 9.5, light)).join('') +
  line('M64 122L64 34', vein, 6) +
  ['M64 92C50 84 42 76 36 66', 'M64 92C78 84 86 76 92 66', 'M64 70C54 62 48 54 44 44', 'M64 70C74 62 80 54 84 44']
    .map((d) => line(d, vein, 3.5))
    .join('')

/**
 * The origin is the foot of the sprig, so it joins a stem that ends at the same x, y, as in the
 * cilantro. Six overlapping circles of one green melt into a single lobed leaf. The three veins
 * share one path, so their 0.8 opacity is applied once and no darker or lighter spot appears where
 * they meet.
 */
const mint = (x: number, y: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    line('M0 0L0 -20', '#5F9D43', 3.5),
    ...[
      [-11, -24],
      [11, -24],
      [0, -36],
      [-7, -33],
      [7, -33],
      [0, -25],
    ].map(([a = 0, b = 0]) => circle(a, b, 8.5, '#6FB552')),
    line('M0 -14L0 -34M0 -22L-10 -28M0 -22L10 -28', '#B7DE9B', 2, 0.8),
  )

/**
 * Lies across the middle of the canvas, so only the height and the turn vary. The light strip
 * covers the upper half, from -13 to -1, and the groove at 1 follows the border between the
 * halves. The two rings at x 50 are the rolled ends, seen from one side only. Of two sticks, the
 * one joined later lies on top.
 */
const stick = (turn: number, y: number) =>
  group(
    `translate(64 ${y}) rotate(${turn})`,
    `<rect x="-50" y="-13" width="100" height="26" rx="6" fill="#8A4B25"/>`,
    `<rect x="-50" y="-13" width="100" height="12" rx="6" fill="#BC7443"/>`,
    line('M-46 1L46 1', '#6A3517', 3),
    ellipse(50, -6, 5, 7, '#6A3517'),
    ellipse(50, 6, 5, 7, '#6A3517'),
    circle(50, -6, 2.5, '#BC7443'),
    circle(50, 6, 2.5, '#BC7443'),
    line('M-38 -8L8 -8', '#fff', 2.5, 0.3),
  )

/**
 * Each value is a finished string, not a function, so its colours are fixed and an error in a
 * helper shows at import. In layered drawings the order matters: the pumpkin's outer ribs come
 * before the middle one, and the asparagus gets its band after all the spears. Where `copy` is
 * used, the inner numbers are those before shrinking: in the cauliflower, y 118 ends at 62 + 0.86
 * × 54, about 108.
 */
export const vegetables = {
  cauliflower: copy(
    [-74, 74, -44, 44].map((turn) => leaf(64, 114, 76, turn, '#9CCB74', '#78AD50', 0.42)).join('') +
      heap(
        spread(30, 64, 54, 38, 34),
        (x, y) => circle(x, y + 2, 12, '#DDD0AE') + circle(x, y, 11, '#FBF5E4') + circle(x - 3, y - 3, 3.5, '#FFFFFF'),
      ) +
      leaf(46, 118, 48, -22, '#B5DC8E', '#94C66A', 0.5) +
      leaf(82, 118, 48, 22, '#B5DC8E', '#94C66A', 0.5),
    64,
    62,
    0.86,
  ),
  pumpkin:
    line('M64 34C62 22 68 14 78 12', '#5F7F3A', 10) +
    ball(30, 74, 24, 36, '#F08A2C', '#CC6A17') +
    ball(98, 74, 24, 36, '#EB8124', '#C26112') +
    ball(46, 74, 24, 40, '#F7983A', '#D87720') +
    ball(82, 74, 24, 40, '#F39031', '#D06E1A') +
    ball(64, 74, 22, 42, '#FFA94D', '#E58529') +
    leaf(60, 36, 30, -70, '#8CC063', '#6DA347', 0.44),
  zucchini:
    group(
      'rotate(-38 64 64)',
      `<rect x="4" y="38" width="112" height="36" rx="18" fill="#2F6B33"/>`,
      `<rect x="6" y="40" width="108" height="28" rx="14" fill="#4C9148"/>`,
      ...['M20 48L96 48', 'M16 56L104 56', 'M24 64L98 64'].map(
        (d) =>
          `<path d="${d}" stroke="#9CCB74" stroke-width="2.600" stroke-linecap="round" stroke-dasharray="9 7" fill="none"/>`,
      ),
      `<rect x="110" y="48" width="16" height="16" rx="5" fill="#B5C97A"/>`,
    ) +
    [
      [84, 96],
      [106, 84],
    ]
      .map(
        ([x = 0, y = 0]) =>
          circle(x, y, 18, '#3F7F3E') +
          circle(x, y, 15, '#E9F3C4') +
          circle(x, y, 8, '#D3E4A0') +
          [0, 72, 144, 216, 288]
            .map((turn) => group(`rotate(${turn} ${x} ${y})`, ellipse(x, y - 7, 1.5, 2.8, '#FBFBE8')))
            .join(''),
      )
      .join(''),
  spinach: copy(
    `${[
      [24, 60, -46],
      [104, 60, 46],
      [42, 40, -20],
      [86, 40, 20],
      [64, 52, 0],
    ]
      .map(([x = 0, y = 0, turn = 0], index) => {
        const [light, dark] = index % 2 ? ['#4A9A47', '#35803A'] : ['#62B152', '#469546']
        return line(`M64 116Q64 96 ${x} ${y + 14}`, '#A5D487', 6) + leaf(x, y + 34, 56, turn, light, dark, 0.44)
      })
      .join('')}<rect x="50" y="98" width="28" height="9" rx="4.5" fill="#E6B65C"/>`,
    64,
    62,
    0.78,
  ),
  'green-bean': ['M18 84C40 40 76 26 108 24', 'M20 100C52 92 86 70 112 42', 'M34 114C64 114 98 96 116 66']
    .map(pod)
    .join(''),
  beet: copy(
    tops(64, 54, '#6FB04F', '#4F9038', '#B5345F') +
      path(
        'M64 122C60 112 58 108 52 104C28 98 22 74 34 60C46 48 82 48 94 60C106 74 100 98 76 104C70 108 68 112 64 122Z',
        '#7B1C43',
      ) +
      path('M62 108C34 100 28 76 38 64C50 53 76 53 86 64C96 78 88 98 62 108Z', '#A92F5E') +
      line('M40 72C38 78 38 83 41 88', '#fff', 5, 0.35),
    64,
    70,
    0.86,
  ),
  asparagus:
    spear(40, -10) +
    spear(88, 10) +
    spear(64, 0) +
    `<rect x="36" y="86" width="56" height="10" rx="5" fill="#D98A5C"/>`,
  cabbage:
    ball(64, 66, 52, 50, '#B8DC8A', '#86B85A') +
    path('M64 16C34 24 16 50 18 78C24 100 44 114 62 116C38 88 38 50 64 16Z', '#9CCB6C') +
    path('M64 16C94 24 112 50 110 78C104 100 84 114 66 116C90 88 90 50 64 16Z', '#A8D478') +
    line('M64 112L64 34', '#EDF8D8', 6) +
    [
      'M64 88C54 80 50 72 48 62',
      'M64 88C74 80 78 72 80 62',
      'M64 64C58 58 55 50 54 42',
      'M64 64C70 58 73 50 74 42',
      'M30 88C24 70 28 52 38 40',
      'M98 88C104 70 100 52 90 40',
    ]
      .map((d) => line(d, '#EDF8D8', 3, 0.9))
      .join(''),
  kale:
    copy(curlyLeaf('#3F8A57', '#2C6C45', '#BFE3B0'), 44, 68, 0.74, -18) +
    copy(curlyLeaf('#56A168', '#3C8050', '#D3EFC4'), 84, 66, 0.8, 16),
  parsnip: group(
    'rotate(38 64 64)',
    tops(64, 40, '#7DBB5B', '#5F9D43', '#7DBB5B'),
    path('M64 128C50 104 42 66 42 50C42 36 86 36 86 50C86 66 78 104 64 128Z', '#DCC592'),
    path('M62 118C50 98 46 66 46 52C48 42 78 42 80 52C78 70 72 98 62 118Z', '#F7E9C6'),
    ...['M44 60L56 62', 'M72 72L82 70', 'M50 84L60 85'].map((d) => line(d, '#CDB27A', 2.5)),
  ),
  turnip: copy(
    tops(64, 50, '#86C25F', '#66A344', '#A7D384') +
      path(
        'M64 124C62 114 60 110 54 106C26 100 18 76 32 60C44 46 84 46 96 60C110 76 102 100 74 106C68 110 66 114 64 124Z',
        '#E4D8E2',
      ) +
      path('M62 108C34 102 26 82 32 70C50 82 78 82 96 70C102 86 90 104 62 108Z', '#FBF6F9') +
      path('M26 78C24 60 42 48 64 48S104 60 102 78C84 66 44 66 26 78Z', '#B56BB0') +
      line('M36 66C42 58 48 55 56 54', '#fff', 4, 0.4),
    64,
    70,
    0.86,
  ),
  tofu:
    path('M64 22L112 44L64 68L16 44Z', '#FFFDF5') +
    path('M16 44L64 68L64 108L16 84Z', '#F3EBD5') +
    path('M112 44L64 68L64 108L112 84Z', '#E2D6B8') +
    [
      [34, 66],
      [46, 84],
      [28, 78],
      [82, 78],
      [96, 66],
      [90, 88],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 1.8, '#CFC09A'))
      .join('') +
    leaf(66, 46, 24, 70, '#7DBB5B', '#5F9D43') +
    leaf(66, 46, 22, -50, '#8CCB69', '#6DAE4B'),
  edamame:
    group(
      'rotate(-30 64 64)',
      path('M6 50C20 26 40 34 52 32S84 26 96 32S122 44 124 50C112 66 96 64 84 66S48 68 36 64S14 60 6 50Z', '#6FA73E'),
      ...[30, 62, 94].map((x) => ball(x, 48, 15, 13, '#A6D469', '#83B847')),
    ) +
    [
      [76, 104],
      [102, 96],
      [96, 116],
    ]
      .map(([x = 0, y = 0]) => ball(x, y, 12, 10, '#C3E58A', '#95C258', -20))
      .join(''),
  basil:
    line('M64 122L64 60', '#7DBB5B', 6) +
    [
      [64, 96, 66, 40],
      [64, 96, -66, 40],
      [64, 74, 52, 54],
      [64, 74, -52, 54],
      [64, 62, 18, 50],
      [64, 62, -20, 48],
    ]
      .map(([x = 0, y = 0, turn = 0, length = 0]) => leaf(x, y, length, turn, '#5DAE4B', '#3F8F3A', 0.46))
      .join(''),
  cilantro: copy(
    [
      [26, 76, -44],
      [102, 76, 44],
      [42, 50, -22],
      [86, 50, 22],
      [64, 42, 0],
    ]
      .map(([x = 0, y = 0, turn = 0]) => line(`M64 122Q64 98 ${x} ${y}`, '#5F9D43', 4) + mint(x, y, turn))
      .join(''),
    64,
    62,
    0.88,
  ),
  cinnamon: stick(-24, 78) + stick(18, 56),
}
