import type { PictureRecipe } from '../catalogue'
import { DRAWING_SIZE } from './size'

type Slot = readonly [x: number, y: number, size: number, turn?: number]

type Layout = NonNullable<PictureRecipe['layout']>

/**
 * Where the icons stand, the first in front, for as many icons as there are. All lie in the middle, so that a square
 * and a wide crop keep them whole.
 */
const SLOTS: Record<Layout, Slot[][]> = {
  single: [[[600, 440, 580]]],
  pair: [
    [
      [505, 490, 450, -6],
      [775, 350, 300, 8],
    ],
  ],
  scatter: [
    [[600, 440, 560]],
    [
      [500, 480, 420, -6],
      [775, 380, 330, 8],
    ],
    [
      [600, 540, 360],
      [415, 330, 270, -10],
      [785, 330, 270, 10],
    ],
    [
      [600, 455, 380],
      [355, 300, 210, -14],
      [850, 290, 200, 12],
      [375, 640, 190, 10],
      [840, 640, 200, -10],
    ],
  ],
  plate: [
    [[600, 445, 470]],
    [
      [490, 490, 370, -6],
      [728, 400, 330, 8],
    ],
    [
      [604, 580, 320],
      [470, 365, 310, -8],
      [742, 370, 295, 10],
    ],
    [
      [490, 350, 260, -8],
      [725, 365, 250, 8],
      [485, 585, 230, 6],
      [720, 595, 240, -6],
      [604, 470, 170],
    ],
  ],
}

const slotsFor = (layout: Layout, count: number) => {
  const choices = SLOTS[layout]
  return choices.find((slots) => slots.length >= count) ?? choices.at(-1) ?? []
}

const shadow = (x: number, y: number, radius: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius * 0.16}" fill="url(#shadow)"/>`

const RIMS = ['#8FBFC4', '#E8A48B', '#A9C08F', '#B7A3CF', '#E9C46A', '#9DB7DE', '#D99BB0']

/** Everything on a plate is scaled so that the plate fits into a wide picture too. */
const PLATE_SCALE = 'translate(600 450) scale(.92) translate(-600 -455)'

const plate = (seed: number) => `<circle cx="608" cy="476" r="364" fill="#000" fill-opacity=".06"/>
  <circle cx="600" cy="455" r="360" fill="${RIMS[seed % RIMS.length]}"/>
  <circle cx="600" cy="455" r="345" fill="#fff"/>
  <circle cx="600" cy="455" r="285" fill="#000" fill-opacity=".025"/>`

const { width, height } = DRAWING_SIZE

/** Goes on beyond the drawing for other proportions. Two soft shapes, placed by name, keep neighbours in a grid apart. */
const ground = (colour: string, seed: number) => {
  const side = seed % 2 === 0 ? 1 : -1
  const x = width / 2 + side * (380 + (seed % 4) * 40)
  return `<rect x="${-width}" y="${-width}" width="${3 * width}" height="${3 * width}" fill="${colour}"/>
    <circle cx="${x}" cy="${60 + (seed % 5) * 30}" r="${230 + (seed % 3) * 40}" fill="#fff" fill-opacity=".32"/>
    <circle cx="${width - x}" cy="${860 + (seed % 3) * 20}" r="${200 + (seed % 4) * 30}" fill="#fff" fill-opacity=".26"/>`
}

/** Wide pictures are those of cards; square ones are shown whole, without anything upon them. A meal's card is the flatter one. */
const BELOW_BADGES = {
  food: 'translate(600 548) scale(.82) translate(-600 -440)',
  meal: 'translate(600 470) scale(.78) translate(-600 -455)',
}

const seedOf = (name: string) => [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 100_003, 7)

const layoutOf = ({ layout, icons }: PictureRecipe) =>
  layout ?? (icons.length === 1 ? 'single' : icons.length === 2 ? 'pair' : 'scatter')

/** How the drawing fills other proportions: cut to them, set whole on its ground, or stretched. */
export type Fit = 'slice' | 'meet' | 'none'
export type Frame = { width: number; height: number; fit: Fit }

export const compose = (
  name: string,
  recipe: PictureRecipe,
  icon: (name: string) => string | undefined,
  frame: Frame,
  overlay = '',
): string => {
  const layout = layoutOf(recipe)
  const seed = seedOf(name)
  const bodies = recipe.icons.flatMap((one) => icon(one) ?? [])
  const placed = slotsFor(layout, bodies.length)
    .slice(0, bodies.length)
    .map(([x, y, size, turn = 0], index) => {
      const under = size * (layout === 'plate' ? 0.4 : 0.46)
      return `${shadow(x, y + under, size * 0.42)}
        <g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 128}) translate(-64 -64)">${bodies[index]}</g>`
    })
    .reverse()
  const drawing =
    layout === 'plate' ? `<g transform="${PLATE_SCALE}">${plate(seed)}${placed.join('')}</g>` : placed.join('')
  const card = frame.width > frame.height ? recipe.underBadges : undefined
  // A tall picture needs only the middle, where everything stands, to be whole.
  const seen = frame.fit === 'meet' && frame.height > frame.width ? height * 0.86 : width
  const aspect = frame.fit === 'none' ? 'none' : `xMidYMid ${frame.fit}`
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${frame.width}" height="${frame.height}" viewBox="${(width - seen) / 2} 0 ${seen} ${height}" preserveAspectRatio="${aspect}">
    <defs><radialGradient id="shadow"><stop offset="0" stop-opacity=".2"/><stop offset=".6" stop-opacity=".1"/><stop offset="1" stop-opacity="0"/></radialGradient></defs>
    ${ground(recipe.ground, seed)}
    ${card ? `<g transform="${BELOW_BADGES[card]}">${drawing}</g>` : drawing}
    ${overlay}
  </svg>`
}
