/*
 * Checks the rules that link foods, allergen names and a baby's allergies. Foods are described by
 * the groups they are free of, so the cases build such lists and expect the allergens that are
 * left over. Further cases cover spelling, groups and the food that introduces an allergen.
 */
import { ALL_ALLERGENS } from '@/core/constants'
import {
  calculateIsBabyAllergic,
  expandBabyAllergies,
  getAllergensFromFood,
  getAllergenVariations,
  hasValidAllergenMatch,
  isFoodAllergen,
} from '.'

/**
 * Turns "contains" into "free of": `freeOfAllBut('nut')` lists all groups except nuts, and without
 * arguments the food is free of everything.
 */
const freeOfAllBut = (...groups: string[]) => ALL_ALLERGENS.filter((group) => !groups.includes(group))

// A missing and an empty list both mean that nothing is known, hence false.
it('marks a food as an allergen only when its list says so', () => {
  expect([undefined, [], freeOfAllBut(), freeOfAllBut('nut')].map(isFoodAllergen)).toEqual([false, false, false, true])
})

// Results come in table order, not title order: "Walnut and ALMOND" gives almond first. "Nuez de
// Brasil" is kept from counting as walnut.
it.each<[string, string[], string[]]>([
  ['Bread with cheese', freeOfAllBut('gluten', 'dairy'), ['wheat', 'dairy']],
  ['Surf and turf', freeOfAllBut('fish', 'shellfish'), ['seafood - shellfish', 'seafood - fish']],
  ['Walnut and ALMOND loaf', freeOfAllBut('nut'), ['tree nut - almond', 'tree nut - walnut']],
  ['Crema de almendras y pistachos', freeOfAllBut('nut'), ['tree nut - almond', 'tree nut - pistachio']],
  ['Nuez', freeOfAllBut('nut'), ['tree nut - walnut']],
  ['Pan de nuez pecana', freeOfAllBut('nut'), ['tree nut - pecan']],
  ['Nuez de Brasil', freeOfAllBut('nut'), []],
  ['Mixed nuts', freeOfAllBut('nut'), []],
  ['Almond', freeOfAllBut(), []],
  ['Almond', [], []],
])('finds the allergens of "%s"', (title, allergenFree, allergens) => {
  expect(getAllergensFromFood(allergenFree, title)).toEqual(allergens)
  // The same food written in by the parent names no allergens.
  expect(getAllergensFromFood(allergenFree, title, true)).toEqual([])
})

// 'none' matches nothing but doesn't hide a real allergy beside it. 'gluten' also brings 'wheat'.
it.each<[string[], string, boolean]>([
  [['none'], 'egg', false],
  [['none', 'Egg'], 'egg', true],
  [['gluten'], 'wheat', true],
  [['fish'], 'seafood - fish', true],
  [['fish'], 'seafood - shellfish', false],
  [['nut'], 'tree nut - cashew', true],
  [['nut'], 'peanut', false],
  [['Tree nut- pecan'], 'tree nut - pecan', true],
])('knows whether a baby with the allergies %j may react to %s', (allergies, allergen, isAllergic) => {
  expect(calculateIsBabyAllergic([allergen], expandBabyAllergies(allergies))).toBe(isAllergic)
})

it('names the members of a group', () => {
  // Nine kinds of tree nut and the group's own name.
  expect(getAllergenVariations('nut')).toHaveLength(10)
  expect(getAllergenVariations('tree nut - almond')).toEqual(['tree nut - almond'])
})

it('recognises the food that introduces an allergen', () => {
  const items = [
    { allergen: 'Egg', allergenFood: null },
    { allergen: 'Tree nut - pecan', allergenFood: { sys: { id: 'pecan' } } },
    { allergen: 'Tree nut - brazil nut', allergenFood: { sys: { id: 'brazil-nut' } } },
  ]
  const matches = ['pecan', 'brazil-nut', 'egg'].map((id) =>
    hasValidAllergenMatch({ sys: { id } }, { orvantaSerieCollection: { items } }),
  )
  // The brazil nut is refused although its food's id matches; egg has no food to compare.
  expect(matches).toEqual([true, false, false])
  expect(hasValidAllergenMatch({ sys: { id: 'pecan' } }, undefined)).toBe(false)
})
