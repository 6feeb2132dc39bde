import { reactionsNow } from '@/common/reactions/answer'
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { allergiesOf } from '@/model/allergens'
import { clearAllergens } from './clearAllergens'
import { reportAllergens } from './reportAllergens'

jest.mock('@/common/reactions/answer', () => ({ reactionsNow: jest.fn() }))

const saved = { body: { success: true, message: '', allergen: '' } }

/** What is asked of the service, as "call: allergen". */
function answerWith(answers: object[]) {
  const { store, sent } = startFakeService(() => answers.shift() ?? { status: 500 })
  provideStore(store as unknown as AppStore)
  return () => sent.map(({ call, body }) => `${call.split('/').at(-1)}: ${(body as { allergen: string }).allergen}`)
}

const stands = (found: { allergic?: string[]; suspected?: string[] } | undefined) =>
  jest.mocked(reactionsNow).mockResolvedValue(
    found && {
      allergic: allergiesOf(found.allergic ?? []),
      suspected: allergiesOf(found.suspected ?? []),
      avoided: allergiesOf([]),
    },
  )

it.each([
  ['all saved', [saved, saved, saved], true, ['egg', 'tree nut - pecan', 'soy']],
  ['one refused', [saved, { status: 400 }], false, ['egg', 'tree nut - pecan']],
  ['a plain no', [{ body: { success: false } }], false, ['egg']],
])('reports one after another, without asking anything before: %s', async (_, answers, isSaved, reported) => {
  stands(undefined)
  const sent = answerWith(answers)
  expect(await reportAllergens('mia', ['Egg', 'Tree nut- pecan', 'soy'])).toBe(isSaved)
  expect(sent()).toEqual(reported.map((allergen) => `mark-allergen-reported: ${allergen}`))
})

const reported = { allergic: ['Egg'] }
const hives = { suspected: ['egg'] }
const both = ['mark-allergen-tolerated: dairy', 'mark-allergen-tolerated: egg']

it.each([
  ['nothing', {}, 'done', 'nothing', 'saved', both],
  ['a report of another allergen', { allergic: ['Soy'] }, 'done', 'nothing', 'saved', both],
  ['a report that was not shown', reported, 'done', 'nothing', { status: 'allergic', allergens: ['Egg'] }, []],
  ['a report that was not shown', reported, 'resumed', 'nothing', { status: 'allergic', allergens: ['Egg'] }, []],
  ['a report that was', reported, 'not-started', 'allergy', 'saved', ['retry-allergen: dairy', 'retry-allergen: egg']],
  ['a reaction since the report', hives, 'not-started', 'allergy', { status: 'suspected', allergens: ['Egg'] }, []],
  ['nobody knows what', undefined, 'not-started', 'allergy', 'refused', []],
] as const)('against it stands %s: %j, %s, confirmed is %s', async (_, found, status, confirmed, answer, written) => {
  stands(found as Parameters<typeof stands>[0])
  const sent = answerWith([saved, saved])
  expect(await clearAllergens('mia', ['dairy', 'Egg'], status, confirmed)).toEqual(answer)
  expect(sent()).toEqual(written)
})
