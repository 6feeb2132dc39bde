import { allergenFree } from './allergenFree'
import { ALL_ALLERGENS } from './tables'

/** For tests: the list of a food that contains these groups. */
export const freeOfAllBut = (...groups: readonly string[]) =>
  allergenFree(ALL_ALLERGENS.filter((group) => !groups.includes(group)))
