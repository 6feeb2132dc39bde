/*
 * Turns allergens into the parent's words and joins them into one phrase. A name is brought to its
 * id, looked up for a translation key and translated at each call, so the result follows the
 * language in force.
 */
import { translate } from '@/i18n'
import { capitalizeFirstLetter } from '../texts'
import { toAllergenId } from './names'
import { mapOfAllergens } from './tables'

/**
 * For an id that occurs twice the later entry wins, so those written out here override
 * `mapOfAllergens`.
 */
const titleOf = new Map<string, Parameters<typeof translate>[0]>([
  ...mapOfAllergens.map(({ id, title }) => [id, title] as const),
  ['seafood - crustaceans and mollusks', 'tastara.homeScreen.allergensSlider.allergens.shellfish'],
  ['nut', 'allergens.nut'],
  ['gluten', 'allergens.gluten'],
  ['coconut', 'filters.options.recipeAllergens.coconut'],
  ['tree nut - brazil nut', 'allergens.brazilNut'],
  ['tree nut - macadamia', 'allergens.macadamia'],
  ['tree nut - pine nut', 'allergens.pineNut'],
])

/** An allergen in the parent's words; one that the app doesn't know as it is written. */
export const nameOfAllergen = (allergen: string): string =>
  translate(titleOf.get(toAllergenId(allergen))) || capitalizeFirstLetter(allergen)

/** "Egg, Dairy and Peanut". */
export function inOneSentence(names: readonly string[]): string {
  // No names give the empty text, and a single one stands without the "and".
  const last = names.at(-1) ?? ''
  return names.length > 1 ? `${names.slice(0, -1).join(', ')} ${translate('common.and')} ${last}` : last
}

export const namesOfAllergens = (allergens: readonly string[]): string => inOneSentence(allergens.map(nameOfAllergen))
