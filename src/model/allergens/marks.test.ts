/*
 * Checks how a choice of meals and foods is divided when reactions change, and how a press adds or
 * removes an item. The table runs partChoice over five unmarked items; the second test feeds what
 * afterPress returns back into both functions, since the stored marks decide there.
 */
import { afterPress, allergiesOf, type Chosen, partChoice } from '.'
import { freeOfAllBut } from './freeOfAllBut'

const meal = (title: string, ...allergens: string[]) => ({ id: title, title, type: 'recipe' as const, allergens })
const food = (title: string, ...groups: string[]) => ({
  id: title,
  title,
  type: 'food' as const,
  attributes: { allergens: freeOfAllBut(...groups) },
})
/**
 * Suspected names go into both sets, as marksOf gives no mark for an id missing from `avoided`.
 */
const reactions = (allergic: string[], ...suspected: string[]) => ({
  avoided: allergiesOf([...allergic, ...suspected]),
  suspected: allergiesOf(suspected),
})
const titles = (items: readonly Chosen[]) => items.map(({ title }) => title)

const omelette = meal('Omelette', 'Egg', 'Dairy')
const surprise = { ...meal('Surprise'), allergens: null }
const choice = [omelette, meal('Pear mash', 'none'), surprise, food('Trail mix', 'nut'), food('Eggs', 'egg')]

it.each([
  ['nothing', reactions([]), []],
  ['hives after egg', reactions([], 'egg'), ['Omelette', 'Surprise', 'Eggs']],
  ['a reported almond', reactions(['Tree nut - almond']), ['Surprise', 'Trail mix']],
])('leaves out what has got a mark since it was chosen: %s', (_, now, leftOut) => {
  const parts = partChoice<Chosen>(choice, now)
  expect(titles(parts.leftOut)).toEqual(leftOut)
  expect(titles(parts.left)).toEqual(titles(choice).filter((title) => !leftOut.includes(title)))
})

it('keeps what was chosen in spite of its mark, until there is another one', () => {
  const suspected = reactions([], 'egg')
  // Without stored marks, "suspected egg" counts as new, so this press stores it instead of
  // removing the item.
  const once = afterPress([omelette], omelette, suspected)
  expect(titles(partChoice(once, suspected).left)).toEqual(['Omelette'])
  expect(afterPress(once, omelette, suspected)).toEqual([])

  expect(partChoice(once, reactions([])).left).toEqual(once)
  // An allergy's mark is "egg", which the stored "suspected egg" doesn't cover.
  expect(partChoice(once, reactions(['egg'])).left).toEqual([])
  expect(partChoice(once, reactions([], 'egg', 'dairy')).left).toEqual([])
})
