/*
 * Checks that a none entry gives no text, while an empty or missing list gives 'No allergies'.
 */
import { allergiesText } from './allergiesText'

it.each([
  [['none'], undefined],
  [[], 'No allergies'],
  [undefined, 'No allergies'],
  [['Egg', 'Tree nut- pecan', 'Seafood - shellfish'], 'Allergies: Egg, Pecan, Seafood - shellfish'],
])('of %j tells: %s', (allergens, text) => expect(allergiesText(allergens)).toBe(text))
