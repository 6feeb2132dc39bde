import type { Embedded, Food, FoodType, Video } from '../types'

export const foodTypes: FoodType[] = []
export const foods: Food[] = []
export const foodEmbedded: Embedded[] = []
export const foodVideos: Video[] = []
