import type { PictureRecipe } from '../catalogue'
import { DRAWING_SIZE } from './size'

type Slot = readonly [x: number, y: number, size: number, turn?: number]

/** Where the icons stand. All lie in the middle, so that a square and a wide crop keep them whole. */
const SLOTS = {
  single: [[600, 440, 540]],
  pair: [
    [505, 490, 450, -6],
    [775, 350, 300, 8],
  ],
  scatter: [
    [600, 455, 380],
    [355, 300, 210, -14],
    [850, 290, 200, 12],
    [375, 640, 190, 10],
    [840, 640, 200, -10],
  ],
  plate: [
    [505, 400, 270, -8],
    [710, 405, 250, 10],
    [610, 580, 240],
    [445, 560, 150, 14],
    [765, 560, 150, -12],
  ],
} satisfies Record<string, Slot[]>

/** One or two icons on a plate stand larger, around its middle. */
const FEW_ON_PLATE: Record<number, Slot[] | undefined> = {
  1: [[600, 445, 400]],
  2: [
    [500, 490, 320, -8],
    [725, 400, 270, 10],
  ],
}

const shadow = (x: number, y: number, radius: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius * 0.16}" fill="url(#shadow)"/>`

const plate = `<circle cx="608" cy="482" r="358" fill="#000" fill-opacity=".06"/>
  <circle cx="600" cy="460" r="352" fill="#fff"/>
  <circle cx="600" cy="460" r="350" fill="none" stroke="#000" stroke-opacity=".05" stroke-width="4"/>
  <circle cx="600" cy="460" r="272" fill="#000" fill-opacity=".025"/>`

const { width, height } = DRAWING_SIZE

/** Goes on beyond the drawing for other proportions. Two soft shapes, placed by name, keep neighbours in a grid apart. */
const ground = (colour: string, seed: number) => {
  const side = seed % 2 === 0 ? 1 : -1
  const x = width / 2 + side * (330 + (seed % 7) * 30)
  return `<rect x="${-width}" y="${-width}" width="${3 * width}" height="${3 * width}" fill="${colour}"/>
    <circle cx="${x}" cy="${120 + (seed % 5) * 40}" r="${300 + (seed % 4) * 50}" fill="#fff" fill-opacity=".3"/>
    <circle cx="${width - x}" cy="${800 + (seed % 3) * 50}" r="${260 + (seed % 6) * 40}" fill="#fff" fill-opacity=".22"/>`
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
  above = '',
): string => {
  const layout = layoutOf(recipe)
  const bodies = recipe.icons.flatMap((one) => icon(one) ?? [])
  const slots: readonly Slot[] = (layout === 'plate' && FEW_ON_PLATE[bodies.length]) || SLOTS[layout]
  // The first stands in front.
  const placed = slots
    .slice(0, bodies.length)
    .map(([x, y, size, turn = 0], index) => {
      const under = layout === 'plate' ? size * 0.44 : size * 0.47
      return `${shadow(x, y + under, size * 0.42)}
        <g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 128}) translate(-64 -64)">${bodies[index]}</g>`
    })
    .reverse()
  const aspect = frame.fit === 'none' ? 'none' : `xMidYMid ${frame.fit}`
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${frame.width}" height="${frame.height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="${aspect}">
    <defs><radialGradient id="shadow"><stop offset="0" stop-opacity=".2"/><stop offset=".6" stop-opacity=".1"/><stop offset="1" stop-opacity="0"/></radialGradient></defs>
    ${ground(recipe.ground, seedOf(name))}
    ${layout === 'plate' ? plate : ''}
    ${placed.join('')}
    ${above}
  </svg>`
}
