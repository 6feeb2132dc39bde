/*
 * Pins down how a food's list of what it is free of becomes allergens to show, to report and to
 * compare with a baby's allergies. Titles tell which nut is meant, and spellings are brought to
 * one id before they are compared. Unknown content is kept apart from harmless content: for a
 * meal, `undefined` means the former and an empty list the latter.
 */
import {
  allergenFree,
  allergensOfMeal,
  allergensToReport,
  allergensToReportOfRecipe,
  allergiesOf,
  allergiesOfBaby,
  containsAllergen,
  foodHolds,
  getAllergenStatus,
  getAllergensFromFood,
  hasValidAllergenMatch,
  isFoodAllergen,
  listOfFoods,
  mayContainAllergen,
  mealHolds,
  reactedToBeyond,
  statusesIn,
} from '.'
import { freeOfAllBut } from './freeOfAllBut'

// An empty list rules out no group, so the food may contain all nine, yet it doesn't count as
// known content. A missing list makes only the most cautious question answer yes.
it.each([
  ['with nuts', freeOfAllBut('nut'), true, true, true],
  ['free of all nine', freeOfAllBut(), false, false, false],
  ['with an empty list', allergenFree([]), false, true, true],
  ['without a list', undefined, false, false, true],
])('a food %s is known to contain allergens, contains some, may contain some', (_, allergens, ...answers) => {
  expect([isFoodAllergen, containsAllergen, mayContainAllergen].map((ask) => ask({ allergens }))).toEqual(answers)
})

/**
 * The order matters: the first six are the nuts that the app's list of allergens shows, the last
 * three are not, and a test below cuts the array at six.
 */
const EVERY_NUT = [
  ...['almond', 'cashew', 'walnut', 'pecan', 'hazelnut', 'pistachio'],
  ...['brazil nut', 'macadamia', 'pine nut'],
].map((nut) => `tree nut - ${nut}`)

/** A food, what the app names in it, what is reported after a reaction to it, an allergy that marks it, one that doesn't. */
it.each<[string, string[], string[], string[], string, string]>([
  ['Bread with cheese', ['gluten', 'dairy'], ['wheat', 'dairy'], ['wheat', 'dairy'], 'Gluten', 'egg'],
  ['Shrimp', ['shellfish'], ['seafood - shellfish'], ['seafood - shellfish'], 'shellfish', 'fish'],
  ['Peanut butter', ['peanut'], ['peanut'], ['peanut'], 'Peanut', 'nut'],
  ['ALMOND butter', ['nut'], ['tree nut - almond'], ['tree nut - almond'], 'nut', 'Tree nut- pecan'],
  ['Crema de almendras', ['nut'], ['tree nut - almond'], ['tree nut - almond'], 'Tree nut - almond', 'peanut'],
  ['Mixed nuts', ['nut'], [], EVERY_NUT, 'tree nut - almond', 'peanut'],
  ['Nueces mixtas', ['nut'], [], EVERY_NUT, 'tree nut - pistachio', 'peanut'],
  ['Brazil nut', ['nut'], [], ['tree nut - brazil nut'], 'tree nut - brazil nut', 'tree nut - almond'],
  ['Nuez del Brasil', ['nut'], [], ['tree nut - brazil nut'], 'nut', 'tree nut - walnut'],
  ['Nuez', ['nut'], ['tree nut - walnut'], ['tree nut - walnut'], 'tree nut - walnut', 'tree nut - pecan'],
  ['Nuez pacana', ['nut'], ['tree nut - pecan'], ['tree nut - pecan'], 'Tree nut- pecan', 'tree nut - walnut'],
  ['Pacana', ['nut'], ['tree nut - pecan'], ['tree nut - pecan'], 'Tree nut- pecan', 'tree nut - walnut'],
  ['Nueces encarceladas', ['nut'], ['tree nut - pecan'], ['tree nut - pecan'], 'nut', 'tree nut - walnut'],
  ['Nuez de la India', ['nut'], ['tree nut - cashew'], ['tree nut - cashew'], 'nut', 'tree nut - walnut'],
  [
    'Walnut macadamia cookies',
    ['nut'],
    ['tree nut - walnut'],
    ['tree nut - walnut', 'tree nut - macadamia'],
    'nut',
    'soy',
  ],
  ['Almondmilk', ['nut'], ['tree nut - almond'], ['tree nut - almond'], 'tree nut - almond', 'tree nut - pecan'],
  ['Champiñones con frutos secos', ['nut'], [], EVERY_NUT, 'tree nut - almond', 'peanut'],
  ['Marañón', ['nut'], ['tree nut - cashew'], ['tree nut - cashew'], 'tree nut - cashew', 'tree nut - almond'],
])('%s', (title, groups, named, reported, marking, harmless) => {
  // The list is inverted: for bread with cheese it holds the seven groups other than gluten and
  // dairy.
  const allergens = freeOfAllBut(...groups)
  const food = { title, attributes: { allergens } }
  // Only listed nuts are shown: of walnut and macadamia just walnut, and of mixed nuts none.
  expect(getAllergensFromFood(allergens, title)).toEqual(named)
  // Nuts that the title doesn't name stand for all nine; where it names some, just those are
  // reported, listed or not.
  expect(allergensToReport(food).toSorted()).toEqual(reported.toSorted())
  expect(foodHolds(food, allergiesOf([marking]))).toBe(true)
  expect(foodHolds(food, allergiesOf([harmless, 'none']))).toBe(false)
  // A food that the parent typed in yields no allergens, whatever its list says.
  expect(foodHolds({ ...food, isCustom: true }, allergiesOf([marking]))).toBe(false)
})

it('takes what was reported and what the profile declares for allergies, in any spelling', () => {
  const statuses = ['reported', 'allergic', 'in-progress', 'done'].map((status, index) => ({
    name: ['Tree nut- pecan', 'EGG', 'soy', 'dairy'][index] ?? '',
    status,
  }))
  // What was taken up again after it was declared is no allergy any more.
  const profile = { allergens: ['Egg', 'Soy', 'Tree nut - Brazil nut'] }
  // Soy stays out because its `in-progress` status takes precedence over the profile; only the
  // Brazil nut, which has no status, is added as `allergic`.
  expect([...allergiesOfBaby(profile, statuses)]).toEqual(['tree nut - pecan', 'egg', 'tree nut - brazil nut'])
  // It has no place among the common allergens, but can be taken up again like them.
  expect(reactedToBeyond(['egg'], statusesIn(profile, statuses), allergiesOf(['tree nut - pine nut']))).toEqual([
    'tree nut - pecan',
    'tree nut - brazil nut',
    'tree nut - pine nut',
  ])
})

it.each(['Almond', 'Brazil nut'])('keeps every other nut that was reported when %s is taken back', (title) => {
  // Eight nuts stay reported and one goes back to `not-started`. Its entry remains, which matters
  // for the Brazil nut: all six listed nuts are reported then, and just a nut without an entry
  // would be added to them.
  const statuses = EVERY_NUT.map((name) => ({
    name,
    status: name.endsWith(title.toLowerCase()) ? 'not-started' : 'reported',
  }))
  // Mixed nuts stay marked in both cases, as they may hold any of the eight others.
  const marked = ['Almond', 'Pistachio', 'Brazil nut', 'Pine nut', 'Mixed nuts'].filter((nuts) =>
    foodHolds({ title: nuts, attributes: { allergens: freeOfAllBut('nut') } }, allergiesOfBaby({}, statuses)),
  )
  expect(marked).toEqual(
    ['Almond', 'Pistachio', 'Brazil nut', 'Pine nut', 'Mixed nuts'].filter((nuts) => nuts !== title),
  )
})

it('marks the nuts that earlier versions left out of a report, until something is known of them', () => {
  const reported = EVERY_NUT.slice(0, 6).map((name) => ({ name, status: 'reported' }))
  const marked = (statuses: typeof reported) =>
    EVERY_NUT.slice(6).filter((nut) => allergiesOfBaby({}, statuses).has(nut))
  // All six listed nuts are reported, so the three without a status count as allergies too.
  expect(marked(reported)).toEqual(EVERY_NUT.slice(6))
  // Any status, even `not-started`, ends the assumption for that nut.
  expect(marked([...reported, { name: 'tree nut - macadamia', status: 'not-started' }])).toEqual([
    'tree nut - brazil nut',
    'tree nut - pine nut',
  ])
  // Without the almond the six are incomplete, so nothing is assumed of the other three.
  expect(marked(reported.slice(1))).toEqual([])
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
  // Egg has no linked food to compare with. The Brazil nut doesn't match although its id does.
  expect(matches).toEqual([true, false, false])
  expect(hasValidAllergenMatch({ sys: { id: 'pecan' } }, undefined)).toBe(false)
})

it.each([
  ['tree nut - pecan', 'done'],
  ['egg', 'reported'],
  ['seafood - fish', 'allergic'],
  ['dairy', 'reported'],
  ['soy', 'not-started'],
  ['wheat', 'not-started'],
  ['sesame', 'suspected'],
])('reads how far %s is, in any spelling: %s', (allergen, status) => {
  // Egg and fish have two entries each, and the one that tells of a reaction is read. `completed`
  // reads as `done`, `skipped` and a missing entry such as wheat as `not-started`. Sesame is done
  // but also among the allergies, hence `suspected`.
  const statuses = [
    { name: 'Tree nut- Pecan', status: 'completed' },
    { name: 'EGG', status: 'introduced' },
    { name: 'egg', status: 'reported' },
    { name: 'dairy', status: 'reported' },
    { name: 'soy', status: 'skipped' },
    { name: 'sesame', status: 'done' },
    { name: 'seafood - fish', status: 'not-started' },
    { name: 'Fish', status: 'allergic' },
  ]
  expect(getAllergenStatus(allergen, statuses, allergiesOf(['sesame']))).toBe(status)
})

const pecan = ['tree nut - pecan']

/** What a meal's page and its card name, what is in it, whether it is kept from a baby allergic to pecan. */
it.each<[string, (string[] | null | undefined)[], string[] | undefined, boolean]>([
  ['harmless by its list', [['None', 'FPIES Trigger']], [], false],
  ['harmless by an empty one', [[]], [], false],
  ['of which nobody knows', [null, undefined], undefined, true],
  ['of which only the card tells', [null, pecan], pecan, true],
  ['of which only one names an allergen', [['None'], pecan], pecan, true],
  ['named twice, in two spellings', [['Tree nut- pecan', 'FPIES'], pecan], [...pecan, 'FPIES'], true],
])('a meal %s', (_, lists, allergens, isKept) => {
  const named = allergensOfMeal(...lists.map((list) => ({ allergens: list })))
  expect(named).toEqual(allergens)
  // With `undefined` there is nothing to compare, so a single allergy is enough to keep the meal
  // away.
  expect(mealHolds({ allergens: named }, allergiesOf(pecan))).toBe(isKept)
  expect(mealHolds({ allergens: named }, allergiesOf([]))).toBe(false)
})

it('makes the list that a meal lacks of its foods, unless nobody knows one of them', () => {
  const mix = { title: 'Mixed nuts', allergens: freeOfAllBut('nut') }
  const bread = { title: 'Pecan bread', allergens: freeOfAllBut('gluten', 'nut') }
  // Mixed nuts keep the general `nut`, since the title names none; the bread gives pecan by its
  // title and wheat for gluten.
  expect(listOfFoods([mix, bread])).toEqual(['nut', ...pecan, 'wheat'])
  // The soup's empty list counts as unknown, and a list made of the bread alone would pass for
  // complete.
  expect(listOfFoods([bread, { title: 'Soup', allergens: allergenFree([]) }])).toBeUndefined()
  // An empty array would read as harmless, so a meal without foods gets `undefined`.
  expect(listOfFoods([])).toBeUndefined()
})

/** A general name, a member that it holds and one that it doesn't, what is reported after a meal with it. */
it.each([
  ['Tree nuts', 'Tree nut- pecan', 'Peanut', []],
  ['Tree nut', 'tree nut - pine nut', 'peanut', []],
  ['Gluten', 'Wheat', 'Dairy', ['wheat']],
  ['Seafood - crustaceans and mollusks', 'shellfish', 'Seafood - fish', ['seafood - shellfish']],
])('%s covers its members, in a meal and in the record of a baby', (general, member, other, reported) => {
  const isMarked = (allergen: string, allergy: string) => mealHolds({ allergens: [allergen] }, allergiesOf([allergy]))
  expect([isMarked(general, member), isMarked(member, general)]).toEqual([true, true])
  expect([isMarked(general, other), isMarked(other, general)]).toEqual([false, false])
  // Tree nuts report nothing, as the name doesn't tell which one; `FPIES` and `Coconut` add
  // nothing in any row.
  expect(allergensToReportOfRecipe([general, 'FPIES', 'Coconut'])).toEqual(reported)
})
