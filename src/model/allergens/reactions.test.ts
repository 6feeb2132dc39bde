import { allergensToReport, allergiesOf, sortReactions, suspectsOf } from '.'
import { freeOfAllBut } from './freeOfAllBut'

const food = (title: string, ...groups: string[]) => ({
  title,
  attributes: { allergens: freeOfAllBut(...groups) },
})
const log = (id: string, eaten: ReturnType<typeof food> | undefined, ...reactions: string[]) => ({
  id,
  allergens: eaten && allergensToReport(eaten),
  reactions,
})

const peanut = log('1', food('Peanut butter', 'peanut'), 'Hives')
const bread = log('2', food('Bread with cheese', 'gluten', 'dairy'), 'Itching')
const tomato = log('3', food('Tomato'), 'Itching')
const unknown = log('4', undefined, 'Hives')

const nameOf = (reaction: typeof peanut) => sortReactions([reaction], [], allergiesOf([])).open[0]?.name ?? ''

/** What was logged, what the parent has answered about, what the baby is allergic to, what is left to ask about. */
it.each([
  ['a reaction to a common allergen', [peanut], [], [], ['peanut']],
  ['none to a food without one', [tomato], [], [], []],
  ['all that a food contains', [bread, peanut], [], [], ['wheat', 'dairy', 'peanut']],
  ['what the parent has answered about', [peanut], [nameOf(peanut)], [], []],
  [
    'the same log with another reaction',
    [{ ...peanut, reactions: ['Hives', 'Cough'] }],
    [nameOf(peanut)],
    [],
    ['peanut'],
  ],
  ['all that is known, when nobody knows what one food holds', [unknown, peanut], [], [], ['peanut']],
  ['an allergen that was reported', [peanut, bread], [], ['peanut', 'dairy'], ['wheat']],
])('suspects after %s', (_, logged, answers, allergies, suspects) => {
  const { open } = sortReactions(logged, answers, allergiesOf(allergies))
  expect(suspectsOf(open).toSorted()).toEqual(suspects.toSorted())
})

it('doesn’t ask again about a reported reaction once the parent tries the allergen anew', () => {
  const { open, explained } = sortReactions([peanut], [], allergiesOf(['peanut']))
  expect(open).toEqual([])
  expect(sortReactions([peanut], explained, allergiesOf([]))).toMatchObject({ open: [], answered: [nameOf(peanut)] })
})

it('forgets no answer about a food while nobody knows what it holds', () => {
  const { unknown: names } = sortReactions([unknown], [], allergiesOf([]))
  expect(names).toHaveLength(1)
  expect(sortReactions([unknown], names, allergiesOf([]))).toMatchObject({ open: [], answered: names, unknown: [] })
})
