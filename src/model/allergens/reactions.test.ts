/*
 * Checks which allergens remain to be asked about after logged reactions. Foods become logs
 * through allergensToReport, and sortReactions compares these with earlier answers and known
 * allergies. The answers come from answersTo, so the tests rely on its format only in the last
 * case, which passes one literally.
 */
import { allergensToReport, allergiesOf, answersTo, sortReactions, suspectsOf } from '.'
import { freeOfAllBut } from './freeOfAllBut'

const food = (title: string, ...groups: string[]) => ({
  title,
  attributes: { allergens: freeOfAllBut(...groups) },
})
/**
 * No food leaves `allergens` undefined, which sortReactions treats as unknown; an empty list would
 * drop the log altogether.
 */
const log = (id: string, eaten: ReturnType<typeof food> | undefined, ...reactions: string[]) => ({
  id,
  allergens: eaten && allergensToReport(eaten),
  reactions,
})

const peanut = log('1', food('Peanut butter', 'peanut'), 'Hives')
const bread = log('2', food('Bread with cheese', 'gluten', 'dairy'), 'Itching')
const tomato = log('3', food('Tomato'), 'Itching')
const unknown = log('4', undefined, 'Hives')

const withCough = { ...peanut, reactions: ['Cough', 'Hives'] }

/**
 * The inner call has no answers or allergies, so every allergen of the judged logs is open and
 * becomes an answer for the outer call.
 */
const sort = (logged: (typeof peanut)[], judged: (typeof peanut)[], allergies: string[] = []) =>
  sortReactions(logged, sortReactions(judged, [], allergiesOf([])).open.flatMap(answersTo), allergiesOf(allergies))

/** What was logged, what the parent has judged, what the baby is allergic to, what is left to ask about. */
it.each([
  ['a reaction to a common allergen', [peanut], [], [], ['peanut']],
  ['none to a food without one', [tomato], [], [], []],
  ['all that a food contains', [bread, peanut], [], [], ['wheat', 'dairy', 'peanut']],
  ['what the parent has judged', [peanut], [peanut], [], []],
  ['the same log with one symptom more', [withCough], [peanut], [], ['peanut']],
  ['the same with one less', [peanut], [withCough], [], []],
  ['all that is known, when nobody knows what one food holds', [unknown, peanut], [], [], ['peanut']],
  ['an allergen that was reported', [peanut, bread], [], ['peanut', 'dairy'], ['wheat']],
])('suspects after %s', (_, logged, judged, allergies, suspects) => {
  const { open } = sort(logged, judged, allergies)
  expect(suspectsOf(open).toSorted()).toEqual(suspects.toSorted())
})

it('goes by what was known of a food while nobody knows what it holds', () => {
  const allergies = allergiesOf(['wheat'])
  // Wheat is explained by the allergy and dairy stays open, so the answers passed on below cover
  // wheat alone.
  const { all, explained } = sortReactions([bread], [], allergies)
  const sortNow = (seen?: typeof all) =>
    sortReactions([{ ...bread, allergens: undefined }], explained.flatMap(answersTo), allergies, seen)
  expect(sortNow().unknown).toHaveLength(1)
  expect(sortNow(all)).toMatchObject({ open: [{ allergens: ['dairy'] }], unknown: [] })
})

it('asks about nothing that was judged in an earlier version', () => {
  // An answer without an allergen part is matched against one hash of all the log's symptoms, then
  // extended to each of its allergens.
  expect(sortReactions([withCough], ['1 hkq37l'], allergiesOf([])).open).toEqual([])
})
