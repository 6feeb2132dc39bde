import type { Embedded, Recipe, RecipeCategory, Serie, Video } from '../types'

export const recipeCategories: RecipeCategory[] = []
export const recipes: Recipe[] = []
export const series: Serie[] = []
export const recipeEmbedded: Embedded[] = []
export const recipeVideos: Video[] = []
