/*
 * Checks what `reportAllergens` and `clearAllergens` send to a fake service and what they answer.
 * `stands` sets what is known against the baby, and `answerWith` lines up the service's answers
 * and returns a function that lists the calls made so far. A report has to go out whatever is
 * known, while clearing has to stop at anything that the parent hasn't confirmed.
 */
import type { Middleware, UnknownAction } from '@reduxjs/toolkit'
import { reactionsNow } from '@/common/reactions/answer'
import { openReactionsReducer, reactionsSorted } from '@/common/reactions/open/slice'
import { startFakeService } from '@/core/rest/fakeService'
import { type AppStore, store } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { allergiesOf } from '@/model/allergens'
import { clearAllergens } from './clearAllergens'
import { reportAllergens } from './reportAllergens'

// Replaced as a whole, so that each test decides through `stands` what is known at that moment.
jest.mock('@/common/reactions/answer', () => ({ reactionsNow: jest.fn() }))

const saved = { body: { success: true, message: '', allergen: '' } }

/** What is asked of the service, as "call: allergen". */
function answerWith(answers: object[]) {
  // The slice's state is kept by hand beside the fake store: the middleware runs the reducer on
  // each action, and the `getState` below lays the result over the store's own state.
  let openReactions = openReactionsReducer(undefined, { type: '' })
  const follow: Middleware = () => (next) => (action) => {
    openReactions = openReactionsReducer(openReactions, action as UnknownAction)
    return next(action)
  }
  // Once the answers are used up, a further request fails with a 500.
  const { store, sent } = startFakeService(() => answers.shift() ?? { status: 500 }, follow)
  provideStore({ ...store, getState: () => ({ ...store.getState(), openReactions }) } as unknown as AppStore)
  // Read when called, so it also lists what was sent after `answerWith` returned.
  return () => sent.map(({ call, body }) => `${call.split('/').at(-1)}: ${(body as { allergen: string }).allergen}`)
}

/**
 * With undefined the mock resolves to undefined, which stands for nobody knowing; an empty object
 * means that nothing is against it.
 */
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
  // The same lack of knowledge makes `clearAllergens` refuse further down; a report must not be
  // held up by it.
  stands(undefined)
  const sent = answerWith(answers)
  expect(await reportAllergens('mia', ['Egg', 'Tree nut- pecan', 'soy'])).toBe(isSaved)
  expect(sent()).toEqual(reported.map((allergen) => `mark-allergen-reported: ${allergen}`))
})

/**
 * Written 'Egg' here and 'egg' in the next line, so the cases also show that the spelling doesn't
 * matter.
 */
const reported = { allergic: ['Egg'] }
const hives = { suspected: ['egg'] }
const both = ['mark-allergen-tolerated: dairy', 'mark-allergen-tolerated: egg']

// `confirmed` undefined means that the parent was shown nothing, and a list that they answered
// knowing of the report. An empty list therefore lets a reported allergen begin anew, but not one
// with a suspected reaction.
it.each([
  ['nothing', {}, 'done', undefined, 'saved', both],
  ['a report of another allergen', { allergic: ['Soy'] }, 'done', undefined, 'saved', both],
  ['a report that was not shown', reported, 'done', undefined, { status: 'allergic', allergens: ['Egg'] }, []],
  ['a report that was not shown', reported, 'resumed', undefined, { status: 'allergic', allergens: ['Egg'] }, []],
  ['a report that was', reported, 'not-started', [], 'saved', ['retry-allergen: dairy', 'retry-allergen: egg']],
  ['a reaction since the report', hives, 'not-started', [], { status: 'suspected', allergens: ['Egg'] }, []],
  ['nobody knows what', undefined, 'not-started', [], 'refused', []],
] as const)('against it stands %s: %j, %s, confirmed is %j', async (_, found, status, confirmed, answer, written) => {
  stands(found as Parameters<typeof stands>[0])
  const sent = answerWith([saved, saved])
  expect(await clearAllergens('mia', ['dairy', 'Egg'], status, confirmed)).toEqual(answer)
  // An objection to egg alone also keeps dairy from being written: the check covers all allergens
  // before the first call.
  expect(sent()).toEqual(written)
})

it('takes no mark away unless the service says that it has', async () => {
  stands(reported)
  // The request succeeds, but its body has no `success`, and that counts as a refusal.
  answerWith([{ body: {} }])
  expect(await clearAllergens('mia', ['egg'], 'not-started', [])).toBe('refused')
})

it('begins an allergen anew only in spite of the reactions that the parent knew of', async () => {
  stands(reported)
  const all = [
    { name: 'log-1 Hives', allergens: ['egg'] },
    { name: 'log-2 Hives', allergens: ['egg', 'dairy'] },
    { name: 'log-3 Hives', allergens: ['soy'] },
  ]
  const sent = answerWith([saved])
  // Has to follow `answerWith`, whose middleware carries this action into `openReactions`.
  store.dispatch(reactionsSorted({ babyId: 'mia', all, open: [], asOf: 1, allergiesAsOf: 1 }))
  const objection = { status: 'reactedAgain', allergens: ['egg'] }
  // Only log-1 is confirmed, and log-2 names egg too, so egg is objected to and nothing is sent.
  expect(await clearAllergens('mia', ['egg'], 'not-started', all.slice(0, 1))).toEqual(objection)
  expect(sent()).toEqual([])
  // With log-1 and log-2 confirmed it goes through; log-3 is about soy and doesn't matter. The
  // single answer is still unused, as the first attempt sent nothing.
  expect(await clearAllergens('mia', ['egg'], 'not-started', all.slice(0, 2))).toBe('saved')
})
