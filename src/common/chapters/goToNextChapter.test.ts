/*
 * Runs `goToNextChapter` against a fake service that holds the current chapter and can fail in
 * several ways. Each case gives the chapter at the start, the outcomes in order, the expected
 * answer of each try and the number of requests to go on.
 */
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { goToNextChapter } from './goToNextChapter'

const NEXT = 'POST /v1/orvanta/ada/next-item'

/** Of two chapters; what the service does with each request to go on. */
function start(current: string, ...outcomes: ('done' | 'lost' | 'never came' | 'refused')[]) {
  const service = { current }
  const { store, calls } = startFakeService(async ({ call }) => {
    if (call !== NEXT) return { body: { sys: { id: service.current }, title: service.current } }
    const outcome = outcomes.shift()
    if (outcome === 'refused') return { status: 400 }
    // 'lost' moves the baby on and 'never came' doesn't, yet both answer 502, so the status alone
    // can't tell them apart. A second step would end in 'third', which gives a skipped chapter
    // away.
    if (outcome !== 'never came') service.current = service.current === 'first' ? 'second' : 'third'
    return { status: outcome === 'done' ? 200 : 502 }
  })
  provideStore(store as unknown as AppStore)
  return { service, sent: () => calls().filter((call) => call === NEXT).length }
}

it.each([
  ['is left once', 'first', ['done'], [true], 1],
  ['is left once when the answer gets lost', 'first', ['lost'], [true], 1],
  ['is left at the second try when the first never came', 'first', ['never came', 'done'], [false, true], 2],
  ['stays when the service refuses', 'first', ['refused'], [false], 1],
  ['was left by the other parent already', 'second', [], [true], 0],
] as const)('a chapter %s', async (_, current, outcomes, answers, requests) => {
  const { service, sent } = start(current, ...outcomes)
  for (const answer of answers) expect(await goToNextChapter('ada', 'first')).toBe(answer)
  // A last answer of true has to mean that the baby is in 'second', whoever took it there.
  expect(service.current).toBe(answers.at(-1) ? 'second' : 'first')
  expect(sent()).toBe(requests)
})
