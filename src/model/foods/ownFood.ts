import type { KnownFood } from './knownFood'
import { OTHER_FOOD_ID_CONTENTFUL } from './otherFood'

/**
 * A food that the parent typed in is no food of the database, whatever its card says. Without `isCustom` the food that all
 * of these are stored under stands for itself, and for what was logged under it without a title.
 */
export type OpenedFood = KnownFood & { isCustom?: boolean }

/** A food that was picked to be logged or added to a meal. */
export type PickedFood = OpenedFood & { title: string }

const OWN = 'custom-'

/** A card for each title that a parent typed in. Its id says the title too, for the page's address. */
export const ownFood = (title: string) => ({ id: OWN + title, title, isCustom: true })

/** The title that only an address gives a food. Anybody can write one. */
export const titleInAddress = ({ id, title }: OpenedFood): string | undefined =>
  title === undefined && id.startsWith(OWN) ? id.slice(OWN.length) : undefined

export const isOwnFood = ({ id, isCustom }: Pick<OpenedFood, 'id' | 'isCustom'>): boolean =>
  isCustom === true || id === OTHER_FOOD_ID_CONTENTFUL

/** Under which food the services know it: all that parents typed in share one. */
export const storedIdOf = (food: OpenedFood): string => (isOwnFood(food) ? OTHER_FOOD_ID_CONTENTFUL : food.id)
