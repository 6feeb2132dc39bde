import { OTHER_FOOD_ID_CONTENTFUL } from '@/core/constants'
import type { KnownFood } from './knownFood'

/** A food that the parent typed in is no food of the database, whatever its card says. */
export type OpenedFood = KnownFood & { isCustom?: boolean }

export const isOwnFood = ({ id, isCustom }: OpenedFood): boolean => isCustom === true || id === OTHER_FOOD_ID_CONTENTFUL

/** Under which food the services know it: all that parents typed in share one. */
export const storedIdOf = (food: OpenedFood): string => (isOwnFood(food) ? OTHER_FOOD_ID_CONTENTFUL : food.id)
