import type { Embedded, Recipe, Video } from '../types'
import { outline } from './outline'

export { recipeCategories } from './categories'
export { series } from './series'

export const recipes: Recipe[] = outline
export const recipeEmbedded: Embedded[] = []
export const recipeVideos: Video[] = []
