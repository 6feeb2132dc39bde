import { catalogue, type Picture, type PictureRecipe } from '../catalogue'

const isPicture = (value: object): value is Picture => 'path' in value && 'drawing' in value

/** Pictures stand in many places of the catalogue, so they are gathered by their shape. */
const collect = (value: unknown, found: Map<string, PictureRecipe>) => {
  if (typeof value !== 'object' || value === null) return found
  if (isPicture(value) && value.drawing) found.set(value.path, value.drawing)
  for (const part of Object.values(value)) collect(part, found)
  return found
}

let drawings: Map<string, PictureRecipe> | undefined

export const allDrawings = (): ReadonlyMap<string, PictureRecipe> => {
  drawings ??= collect(catalogue, new Map())
  return drawings
}

const GROUNDS = ['#FFF3CC', '#E3F0D3', '#FBE3DF', '#DDE6F8', '#EADFF5', '#DFF3E3', '#FFE6D6']
const ICONS = ['green-salad', 'bowl-with-spoon', 'pot-of-food', 'strawberry', 'carrot', 'banana', 'avocado']

/** What is drawn at a path; an address that the catalogue does not know gets a plain picture of its own. */
export const drawingAt = (path: string): PictureRecipe => {
  const seed = [...path].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)
  return (
    allDrawings().get(path) ?? {
      ground: GROUNDS[seed % GROUNDS.length] ?? '#FFF3CC',
      icons: [ICONS[(seed >> 3) % ICONS.length] ?? 'carrot'],
    }
  )
}
