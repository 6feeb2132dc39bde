/*
 * Builds the catalogue's list of foods by joining two tables, facts and pages, under the same food
 * name. Each name goes through buildFood together with its place in the list, and one hand-written
 * entry for free-text foods closes the list. Food types, embedded content and videos are passed on
 * unchanged from their own modules.
 */
import type { Food, Picture } from '../types'
import { buildFood } from './build'
import { type FoodName, facts } from './facts'
import { pages } from './pages'

export { foodTypes } from './food-types'
export { foodEmbedded, foodVideos } from './media'

/**
 * One object serves as both `listed` and `picture` of the catch-all food, so changing it in place
 * changes both. It has one icon and the layout 'single', as `picture` in media.ts would give it.
 */
const catchAllPicture: Picture = {
  id: 'image-food-other',
  path: '/foods/other.png',
  title: { en: 'Other food', es: 'Otro alimento' },
  drawing: { icons: ['fork-and-knife-with-plate'], ground: '#ECEFF3', layout: 'single' },
}

/** Free-text foods are logged under this one. */
const catchAll: Food = {
  id: '2Et6gS5K9ORlXDobnSSLbY',
  title: { en: 'Other food', es: 'Otro alimento' },
  slug: 'other-food',
  types: [],
  nutritionRating: 0,
  eaterExperience: '6 months',
  prepTime: 0,
  poopFriendly: false,
  ironRich: false,
  excludeFromFeatured: true,
  rank: 0,
  createdDaysAgo: 800,
  listed: catchAllPicture,
  picture: catchAllPicture,
  sections: [],
  relatedRecipes: [],
}

/**
 * Object.keys is typed as string[], so the cast is what lets each key index `facts` and `pages` as
 * a FoodName. It checks nothing at run time. Keys that are not whole numbers come in the order
 * `facts` writes them.
 */
const names = Object.keys(facts) as FoodName[]
/**
 * `position` counts from 0 in the key order of `facts`: the first food gets 0, the second 1.
 * Inserting or moving a food there shifts the position of those after it. The catch-all skips
 * buildFood and is appended after the map, so it takes no position from the others.
 */
export const foods: Food[] = [
  ...names.map((name, position) => buildFood(name, facts[name], pages[name], position)),
  catchAll,
]
