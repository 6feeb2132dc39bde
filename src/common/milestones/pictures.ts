/*
 * Gives each kind of badge and each food type its bundled image, as the number that `require`
 * returns for an asset. Two images are named constants because several entries share them.
 */
import type { MilestoneFoodType, NamedFoodType } from '@/model/milestones'

const condiment = require('~assets/badges/condiment.png') as number
const foods = require('~assets/badges/foods.png') as number

/** What stands in the middle of a badge. */
export const badgePictures = {
  allergens: require('~assets/badges/allergens.png') as number,
  foods,
  foodTypes: require('~assets/badges/food-types.png') as number,
  pathBadges: require('~assets/badges/path.png') as number,
} as const

/**
 * `satisfies` makes a food type without an icon fail to compile. `spices` and `spice` are separate
 * keys with different pictures, so neither can stand in for the other.
 */
export const FOOD_TYPE_ICONS = {
  legume: require('~assets/badges/legume.png') as number,
  fruit: require('~assets/badges/fruit.png') as number,
  grain: require('~assets/badges/grain.png') as number,
  meat: require('~assets/badges/meat.png') as number,
  vegetable: require('~assets/badges/vegetable.png') as number,
  fungi: require('~assets/badges/fungi.png') as number,
  spices: require('~assets/badges/spices.png') as number,
  herb: foods,
  condiment,
  oil: condiment,
  spice: condiment,
} as const satisfies Record<MilestoneFoodType | NamedFoodType, number>
