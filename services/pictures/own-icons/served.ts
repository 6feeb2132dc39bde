/*
 * Turns a name made of a form and two colours into SVG markup. `servedIcon` splits the name, picks
 * the form from `FORMS` and hands it both colours; the form joins strings from the shape tools.
 * What comes later in a string is painted over what came before, so pieces start with their dark
 * body and lay the light one on top. Nothing is kept between calls.
 */
import { bowl, cream } from './bowls'
import { ellipse, group, heap, line, path, spread } from './shapes'

type Form = (light: string, dark: string) => string

/**
 * Drawn around its own middle, so that the turn happens in place before the move to x, y. The
 * light face runs from -9 to 6 on a body from -11 to 11: a rim of 2 at the left and 5 at the
 * right.
 */
const stick = (x: number, y: number, turn: number, light: string, dark: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    `<rect x="-11" y="-50" width="22" height="100" rx="9" fill="${dark}"/>`,
    `<rect x="-9" y="-48" width="15" height="94" rx="7" fill="${light}"/>`,
    line('M-5 -36L-5 -4', '#fff', 3, 0.4),
  )

/**
 * The scale stands last and therefore works first: it shrinks the shape but not x and y. At 0.92
 * the body of 84 becomes about 77 wide.
 */
const half = (x: number, y: number, size: number, turn: number, light: string, dark: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    ellipse(0, 0, 42, 36, dark),
    ellipse(-1, -2, 37, 31, light),
    ellipse(2, 2, 12, 9, '#00000030'),
    ellipse(3, 4, 10, 7, '#ffffff40'),
    line('M-26 -10C-22 -18 -14 -23 -6 -24', '#fff', 4, 0.45),
  )

const quarters: Form = (light, dark) =>
  heap(
    [
      [38, 42, -30],
      [80, 36, 40],
      [60, 66, 100],
      [98, 70, -10],
      [32, 86, 20],
      [74, 98, 160],
    ],
    (x, y, turn) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        path('M-22 -8C-18 16 18 16 22 -8Z', dark),
        path('M-18 -8C-14 9 14 9 18 -8Z', light),
        line('M-10 -4L8 -4', '#fff', 2.4, 0.5),
      ),
  )

/** How foods look when they are served to a baby, in the two colours of the food. */
const FORMS: Record<string, Form> = {
  sticks: (light, dark) =>
    [stick(40, 66, -16, light, dark), stick(66, 62, 4, light, dark), stick(92, 68, 20, light, dark)].join(''),
  halves: (light, dark) => half(48, 48, 0.92, -14, light, dark) + half(80, 84, 0.92, 10, light, dark),
  quarters,
  /** Pressed flat between two fingers. */
  flattened: (light, dark) =>
    heap(spread(8, 64, 66, 48, 44), (x, y, turn) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        ellipse(0, 1.5, 18, 15.5, dark),
        ellipse(-1, 0, 16, 13.5, light),
        line('M-8 2C-3 -3 3 4 9 -1', dark, 2.2, 0.8),
      ),
    ),
  // `heap` counts the index after sorting, from back to front. Indexes 0, 3, 6 up to 63 are dark,
  // which makes 22 of the 64 pieces.
  chopped: (light, dark) =>
    heap(spread(64, 64, 68, 50, 34), (x, y, turn, index) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        `<rect x="-5" y="-3.6" width="10" height="7.6" rx="2.4" fill="${index % 3 ? light : dark}"/>`,
        `<rect x="-5" y="2" width="10" height="2.4" rx="1.2" fill="${dark}"/>`,
      ),
    ),
  mashed: (light, dark) => bowl('#8FB9C9', '#6F9CAE', light, cream(light, dark)),
  /** Smooth butter of nuts or seeds, thinned and stirred into porridge. */
  'stirred-in': (light, dark) =>
    bowl(
      '#E6B8A2',
      '#CC987F',
      '#EBD5AA',
      ellipse(64, 54, 44, 15, '#F3E2BF') +
        ellipse(64, 51, 33, 10, '#F9ECD0') +
        [
          [dark, 8],
          [light, 5],
        ]
          .map(([colour, width]) =>
            line(
              'M30 54C40 40 90 38 96 50C98 62 46 64 46 53C48 45 80 44 78 52C76 56 66 56 64 53',
              `${colour}`,
              Number(width),
            ),
          )
          .join(''),
    ),
}

/** Named "sticks #light #dark". */
export const servedIcon = (name: string): string | undefined => {
  const [form = '', light, dark] = name.split(' ')
  // With a colour missing, as in "halves #fff", the answer is undefined. `hasOwn` keeps a word
  // such as "toString" from finding a function that every object inherits.
  return light && dark && Object.hasOwn(FORMS, form) ? FORMS[form]?.(light, dark) : undefined
}
