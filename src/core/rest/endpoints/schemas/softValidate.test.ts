/*
 * Tests `softValidate` with the answer of `getCurrentSkills`, and the schema of a single skill
 * directly. One good answer is put together at the top, and the tests copy it with fields changed
 * or removed, so each difference in the result comes from that change. The cases cover a passing
 * answer, a failing one that is used anyway, the mending of gaps, and values that the schema has
 * to refuse.
 */
import { reportApiValidationWarning } from '@/core/reports'
import { answerSchemas } from '.'
import { softValidate } from './softValidate'

// Jest lifts this call above the imports, so `softValidate` already gets the fake and no real
// warning goes out.
jest.mock('@/core/reports', () => ({ reportApiValidationWarning: jest.fn() }))
const report = jest.mocked(reportApiValidationWarning)
// The fake is shared by all tests; without clearing it, calls of an earlier test would count in
// the next.
beforeEach(() => report.mockClear())

const sys = { id: 'x' }
/**
 * Leaves out `isFromCompletedSkill`, so that the defaults have something to fill.
 */
const recipe = { sys, title: 'Egg strips', isFromSkill: true, status: 'completed' }
const head = {
  skillId: 's1',
  title: 'First bites',
  shortDescription: '',
  completionQuantity: 10,
  completionType: 'foods',
  completedCount: 0,
  progress: 0,
  minimumFoodsRequired: 3,
  minimumFoodsMessage: '',
  status: 'in_progress',
}
/**
 * No schema names `rank`; it shows whether unnamed fields are dropped or kept.
 */
const skill = { ...head, foods: [], recipes: [recipe], series: [], createdAt: '', updatedAt: '', rank: 3 }
/**
 * `introSkillCardCta` isn't named either, but sits in the loose `nextSkill`, where it has to
 * survive.
 */
const answer = {
  __typename: 'Current',
  currentOrvantaItemIndex: 0,
  hasNextOrvantaItem: true,
  isFirstAllergenIntroduction: true,
  activeSkills: [skill],
  hasMultipleSkills: false,
  totalActiveSkills: 1,
  totalPendingItems: 1,
  babyAllergens: [],
  nextSkill: { ...head, introSkillCardCta: 'Start' },
  uncompletedRecipesFromCompletedSkills: [{ ...recipe, fromSkill: { skillId: 's0', skillTitle: 'Before' } }],
}

const read = (given: unknown) => softValidate(given, answerSchemas.getCurrentSkills, 'getCurrentSkills', 'GET')

it('keeps what the schema names and fills in its defaults', () => {
  const skills = read(answer)
  expect(report).not.toHaveBeenCalled()
  expect(skills).not.toHaveProperty('__typename')
  expect(skills.activeSkills[0]).not.toHaveProperty('rank')
  expect(skills.activeSkills[0]?.recipes[0]?.isFromCompletedSkill).toBe(false)
  expect(skills.uncompletedRecipesFromCompletedSkills?.[0]?.isFromCompletedSkill).toBe(true)
  expect(skills.nextSkill).toHaveProperty('introSkillCardCta', 'Start')
})

// Without `nextSkill` the check fails. Only `__typename` goes missing from the result: on this
// path `rank` stays and no default is filled in.
it('uses a crooked answer all the same and reports it once', () => {
  const { nextSkill: _, ...crooked } = answer
  const { __typename, ...plain } = crooked
  expect(read(crooked)).toStrictEqual(plain)
  expect(report.mock.calls).toEqual([[{ error: expect.anything(), endpoint: 'getCurrentSkills', method: 'GET' }]])
})

it('fills the gaps of a crooked answer, leaves out what nobody could open, and invents nothing about allergies', () => {
  // The given fields are spread last, so a null among them wins over the good value.
  const series = (fields: object) => ({ id: 'a1', title: 'Egg', allergen: 'Egg', recipes: [recipe], ...fields })
  const odd = {
    ...skill,
    shortDescription: null,
    foods: [null, { id: 'egg', title: null, allergens: null, isFromSkill: true }],
    recipes: [
      { ...recipe, title: undefined, allergens: ['Egg', null] },
      { ...recipe, sys: null },
    ],
    series: [series({ allergen: null }), series({ recipes: null })],
  }
  const skills = read({
    ...answer,
    activeSkills: [odd, { ...odd, skillId: null }, null],
    babyAllergens: null,
    totalActiveSkills: null,
    uncompletedRecipesFromCompletedSkills: [recipe, { ...recipe, fromSkill: { skillId: 's0' } }],
    quote: { text: 'Enjoy', authorName: null },
  })
  // Of three skills one remains, as null and the skill without an id can't be opened. Inside it,
  // the null food, the recipe without `sys` and the series without an allergen go too. Missing
  // titles become 'Food' and 'Meal', whereas the list with 'Egg' and null is left out whole
  // instead of being shortened.
  expect(skills.activeSkills).toStrictEqual([
    {
      ...skill,
      foods: [{ id: 'egg', title: 'Food', image: '', isFromSkill: true }],
      recipes: [{ ...recipe, title: 'Meal' }],
      series: [{ id: 'a1', title: 'Egg', allergen: 'Egg', allergenImage: '', recipes: [] }],
    },
  ])
  // An empty list would say that the baby has no allergies; a missing one says that nothing is
  // known.
  expect(skills).not.toHaveProperty('babyAllergens')
  // The first of the two recipes lacks `fromSkill` and is dropped; the second only lacks a title
  // and gets an empty one.
  expect(skills.uncompletedRecipesFromCompletedSkills).toMatchObject([{ fromSkill: { skillTitle: '' } }])
  expect(skills.quote).toMatchObject({ text: 'Enjoy', authorName: '' })
})

it('refuses picture addresses without a scheme and a series where a skill needs its type', () => {
  const featureImage = (url: string) => ({ ...skill, recipes: [{ ...recipe, featureImage: { image: { url } } }] })
  const passes = (given: unknown) => answerSchemas.getSkill.safeParse(given).success
  expect(passes(featureImage('https://pictures.test/egg.png'))).toBe(true)
  expect(passes(featureImage('//pictures.test/egg.png'))).toBe(false)
  expect(passes({ ...skill, completionType: 'serie' })).toBe(false)
})
