/*
 * Draws grains, pulses, dairy foods and seeds as strings of SVG on a canvas of 128 by 128, whose
 * middle is 64 64. A container function paints the vessel and takes the contents: bowl() a
 * finished string, filled() and spoonful() a count and a function that draws one piece. Later
 * shapes cover earlier ones, so the order in which strings are joined decides what lies in front.
 */
import { ball, circle, ellipse, group, heap, leaf, line, path, spread } from './shapes'

/**
 * Draws one piece at a place; the index lets neighbours differ without any chance, so an icon
 * comes out the same on each start.
 */
type Piece = (x: number, y: number, turn: number, index: number) => string

/** A bowl seen from the front with its contents heaped above the rim. */
export const bowl = (colour: string, shade: string, inside: string, contents: string) =>
  [
    ellipse(64, 58, 54, 17, shade),
    ellipse(64, 57, 48, 14, inside),
    contents,
    path('M10 58C10 92 34 114 64 114S118 92 118 58C112 70 90 76 64 76S16 70 10 58Z', colour),
    path('M84 111C104 104 118 84 118 58C114 66 104 71 92 73.500C96 88 93 101 84 111Z', shade),
    line('M22 78C26 90 33 98 42 103', '#fff', 4, 0.5),
  ].join('')

/**
 * The extra ellipse in the base colour closes the gaps between pieces. It reaches up to y 35 (53
 * less 18), above the back rim at 41 (58 less 17), which makes the contents look heaped. The
 * bowl's front is painted after them and hides what hangs too low.
 */
const filled = (colour: string, shade: string, base: string, count: number, piece: Piece) =>
  bowl(colour, shade, base, ellipse(64, 53, 44, 18, base) + heap(spread(count, 64, 50, 42, 19), piece))

/** A wooden spoon with a heap of seeds. */
const spoonful = (base: string, count: number, piece: Piece) =>
  group(
    'rotate(-32 64 64)',
    line('M88 66L134 66', '#B57A45', 11),
    line('M90 64L132 64', '#D29A62', 5),
    ellipse(48, 68, 46, 32, '#A76C3A'),
    ellipse(48, 65, 46, 31, '#CF955C'),
    ellipse(48, 64, 38, 24, base),
    heap(spread(count, 48, 61, 35, 22), piece),
  )

const grain = (rx: number, ry: number, ...colours: string[]): Piece => {
  return (x, y, turn, index) => {
    // Colours take turns: with three of them, index 4 gives 4 % 3 = 1, the second. The empty
    // string is only reached when no colour is passed.
    const colour = colours[index % colours.length] ?? ''
    // The faint dark copy lies 0.8 lower and is painted first, so a thin shadow shows under the
    // grain.
    return ellipse(x, y + 0.8, rx, ry, '#00000026', turn) + ellipse(x, y, rx, ry, colour, turn)
  }
}

/**
 * Leaves the index unused, so all beans of a bowl share one pair of colours.
 */
const bean = (rx: number, ry: number, light: string, dark: string): Piece => {
  return (x, y, turn) => ball(x, y, rx, ry, light, dark, turn)
}

/**
 * The shaded shape comes first and the slightly smaller light one over it, which leaves an edge of
 * shade around the cream.
 */
export const cream = (light: string, shade: string) =>
  path('M20 56C22 40 42 42 50 34C58 24 76 24 78 36C92 34 106 42 108 56C100 68 28 68 20 56Z', shade) +
  path('M22 54C25 42 42 43 50 35C58 26 73 26 75 37C88 36 100 42 103 53C92 63 32 63 22 54Z', light) +
  line('M48 47C56 41 66 40 74 44', shade, 4)

/**
 * Keys are the icon names that recipes use, and an entry here wins over one of the same name in
 * the icon set. The strings are built once, on import. Yogurt and ricotta go straight to bowl(),
 * as their contents bring their own shape instead of a flat base.
 */
export const bowls = {
  lentil: filled('#7FB7BE', '#5F9AA3', '#A65B32', 46, grain(5.6, 4.2, '#D98A4E', '#C97742', '#E39B5F')),
  chickpea: filled('#E98A6D', '#CC6C50', '#C99A55', 24, bean(8, 7.4, '#F0CE8E', '#D9AC63')),
  'black-bean': filled('#F2C14E', '#D9A331', '#2B2630', 30, bean(7.6, 5.4, '#4A4252', '#2B2630')),
  'white-bean': filled('#6F8FBF', '#54729F', '#D9CBB0', 28, bean(8.2, 5.8, '#FBF3E0', '#DFD0B2')),
  oat: filled(
    '#E6B8A2',
    '#CC987F',
    '#D9BB8B',
    34,
    (x, y, turn) =>
      ellipse(x, y, 7, 4.6, '#CBA56F', turn) +
      ellipse(x - 0.6, y - 0.8, 6, 3.7, '#F1DDB5', turn) +
      line(`M${x - 3} ${y}L${x + 3} ${y}`, '#CBA56F', 0.9),
  ),
  quinoa: filled(
    '#A7C4A0',
    '#86A87F',
    '#DCC08A',
    90,
    (x, y, _, index) => circle(x, y, 3.2, index % 5 === 0 ? '#A8483C' : '#F3DFB0') + circle(x, y, 1.1, '#C9A566'),
  ),
  couscous: filled('#C06C84', '#A3526A', '#E3BE6A', 110, grain(2.7, 2.5, '#F8DE97', '#F3D07C', '#FBE8B3')),
  barley: filled(
    '#8C7AA9',
    '#70608C',
    '#C7A676',
    48,
    (x, y, turn) =>
      ellipse(x, y, 5.8, 3.7, '#C9A877', turn) +
      ellipse(x - 0.4, y - 0.5, 5, 3, '#EEDCBB', turn) +
      group(`rotate(${turn} ${x} ${y})`, line(`M${x - 3.5} ${y}L${x + 3.5} ${y}`, '#A9824F', 1)),
  ),
  yogurt:
    bowl('#89B6E8', '#6A98CC', '#E9EEF3', cream('#FFFFFF', '#E3E9F1')) +
    leaf(62, 36, 17, -30, '#7CC36A', '#5FA64F') +
    leaf(63, 36, 17, 28, '#7CC36A', '#5FA64F'),
  ricotta: bowl(
    '#F3B6A6',
    '#DB9685',
    '#EFEADF',
    heap(spread(26, 64, 47, 42, 20), (x, y) => circle(x, y + 1, 9.5, '#E6E0D2') + circle(x, y, 9, '#FFFDF7')),
  ),
  sesame: spoonful(
    '#D9BF8C',
    64,
    (x, y, turn) => ellipse(x, y, 4.2, 2.5, '#C7A566', turn) + ellipse(x - 0.3, y - 0.4, 3.7, 2, '#FBEFD2', turn),
  ),
  chia: spoonful('#4B4550', 95, grain(2.8, 2.1, '#6B6472', '#3A353F', '#8B8492', '#57505E')),
  flaxseed: spoonful(
    '#7A4420',
    60,
    (x, y, turn) => ellipse(x, y, 4.8, 2.6, '#6E3B1A', turn) + ellipse(x - 0.4, y - 0.5, 3.8, 1.7, '#B36F3B', turn),
  ),
  'pumpkin-seed': spoonful(
    '#5F7F3A',
    26,
    (x, y, turn) => ellipse(x, y, 7.6, 4.3, '#55752F', turn) + ellipse(x - 0.5, y - 0.6, 6.5, 3.3, '#97B960', turn),
  ),
}
