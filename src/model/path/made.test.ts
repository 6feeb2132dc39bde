/*
 * Checks what remains of a skill's foods, series and meals after a reaction. One fixed skill is
 * run through leftOfMade with different reactions, and each row of the table gives the titles
 * kept, the number of meals kept and what is named as left out. A second test covers
 * holdsAllergen.
 */
import { allergiesOf } from '../allergens'
import { freeOfAllBut } from '../allergens/freeOfAllBut'
import { holdsAllergen, leftOfMade } from '.'

const food = (title: string, groups: string[] = [], more = {}) => ({
  sys: { id: title },
  title,
  attributes: { allergenFree: freeOfAllBut(...groups) },
  ...more,
})
/**
 * A suspected allergen is avoided just as a reported one is, so the avoided set joins both lists.
 */
const reactions = (allergic: string[], ...suspected: string[]) => ({
  allergic: allergiesOf(allergic),
  suspected: allergiesOf(suspected),
  avoided: allergiesOf([...allergic, ...suspected]),
})

const made = {
  selectedFoods: [food('Pear'), food('Yogurt', ['dairy'])],
  // Nobody has noted what is in it, nor in the first meal of its series.
  selectedAllergenFoods: [food('Powder', [], { serieId: 'serie-egg' })],
  allergenOfSerie: 'Egg',
  meals: [
    { title: 'Egg 1', isFromSerie: true },
    { title: 'Egg 2', isFromSerie: true, allergens: ['Egg'] },
    { title: 'Pear yogurt', allergens: ['Dairy'] },
    { title: 'Pear mash', allergens: ['none'] },
    { title: 'Pear pancakes', allergens: ['Wheat'] },
  ],
}
/**
 * Without chosen foods, losing the series empties the skill, and its meals drop to 0 even though
 * some hold no egg.
 */
const onlySerie = { ...made, selectedFoods: [] }

it.each([
  ['nothing', made, reactions([]), 'Pear, Yogurt', 'Powder', 5, ''],
  ['hives after egg', made, reactions([], 'egg'), 'Pear, Yogurt', '', 3, 'Powder'],
  ['a reported egg', made, reactions(['egg']), 'Pear, Yogurt', '', 3, 'Powder'],
  ['a reaction to a chosen food', made, reactions([], 'dairy'), 'Pear', 'Powder', 3, 'Yogurt'],
  ['one to what only a meal holds', made, reactions(['wheat']), 'Pear, Yogurt', 'Powder', 3, 'Egg 1, Pear pancakes'],
  ['one that leaves no food', onlySerie, reactions([], 'egg'), '', '', 0, 'Powder'],
])(
  'an allergen leaves a skill with its series, foods and meals: %s',
  (_, skill, now, foods, series, meals, leftOut) => {
    // With wheat, "Egg 1" goes along with the pancakes because it lists no allergens, so 5 meals
    // become 3 while all foods stay.
    const left = leftOfMade(skill, now)
    const titles = (items: readonly { title: string }[]) => items.map(({ title }) => title).join(', ')
    expect([titles(left.foods), titles(left.series), left.meals.length, titles(left.leftOut)]).toEqual([
      foods,
      series,
      meals,
      leftOut,
    ])
  },
)

it('needs to know of reactions only with an allergen in it', () => {
  // The slice keeps only "Pear mash", whose allergens are noted as none; a meal without a note
  // would count as holding one.
  const harmless = { ...onlySerie, selectedAllergenFoods: [], meals: made.meals.slice(3, 4) }
  const skills = [harmless, made, { ...harmless, meals: made.meals }]
  expect(skills.map((skill) => holdsAllergen(skill))).toEqual([false, true, true])
})
