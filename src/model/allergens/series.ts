/*
 * Finds the first series whose food has the given id and looks for its allergen among the ids of
 * mapOfAllergens; a gap in the answer gives false.
 */
import { toAllergenId } from './names'
import { mapOfAllergens } from './tables'

type Serie = { allergen?: string | null; allergenFood?: { sys: { id: string } } | null }
type SeriesAnswer = { orvantaSerieCollection?: { items?: readonly (Serie | null | undefined)[] | null } | null }

/** Whether a food is the one that introduces an allergen the app shows. */
export function hasValidAllergenMatch(
  food: { sys: { id: string } } | null | undefined,
  answer: SeriesAnswer | null | undefined,
): boolean {
  if (!food) return false
  const serie = answer?.orvantaSerieCollection?.items?.find((item) => item?.allergenFood?.sys.id === food.sys.id)
  // Stored spellings vary: "Tree nut- pecan" must become "tree nut - pecan" to equal an id.
  const allergen = serie?.allergen && toAllergenId(serie.allergen)
  return mapOfAllergens.some(({ id }) => id === allergen)
}
