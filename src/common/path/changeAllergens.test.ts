import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { changeAllergens } from './changeAllergens'

type Answer = { status?: number; body?: object }

/** What the service answers to each report in turn, and what it holds afterwards. */
function withReports(answers: Answer[], reported: string[] = []) {
  const { store, sent } = startFakeService(({ call }) => {
    if (call.startsWith('POST')) return answers.shift() ?? { status: 500 }
    return { body: { babyAllergens: reported.map((name) => ({ name, status: 'reported' })) } }
  })
  provideStore(store as unknown as AppStore)
  return () =>
    sent.flatMap(({ call, body }) => (call.startsWith('POST') ? (body as { allergen: string }).allergen : []))
}

const saved = { body: { success: true, message: '', allergen: '' } }
const lost = { status: 502 }

it.each<[string, Answer[], string[], boolean, string[]]>([
  ['saved one after another', [saved, saved, saved], [], true, ['egg', 'tree nut - pecan', 'soy']],
  ['left alone after a refusal', [saved, { status: 400 }], ['egg'], false, ['egg', 'tree nut - pecan']],
  ['left alone after a plain no', [{ body: { success: false } }], [], false, ['egg']],
  [
    'saved although an answer got lost',
    [saved, lost, saved],
    ['tree nut - pecan'],
    true,
    ['egg', 'tree nut - pecan', 'soy'],
  ],
])('reports are %s', async (_, answers, reported, isSaved, asked) => {
  const sentAllergens = withReports(answers, reported)
  expect(await changeAllergens('mia', ['Egg', 'Tree nut- pecan', 'soy'], 'reported')).toBe(isSaved)
  expect(sentAllergens()).toEqual(asked)
})
