/*
 * Checks how certain the app is of a baby's reactions, and what a write and its praise are told,
 * against a test store with a mocked `fetch` and fake timers. Tests change `logs` to make that
 * endpoint slow, refusing or empty, ask anew, and move the clock. New logs alone settle nothing:
 * `sort` has to dispatch what was found in them, with the moments for which it holds, before they
 * count as looked through.
 */
import { startTestStore } from '@/app/store/startTestStore'
import { cachedSearchApi } from '@/content/search/cache'
import { apiSlice, askedAt, trackerApi } from '@/core/rest'
import { setActiveBabyId, setTokens } from '@/core/session'
import { setOffline } from '@/core/store/uiSlice'
import { lookedAfter } from '../open/lookedAfter'
import { reactionsSorted } from '../open/slice'
import { certaintyOf } from './certainty'
import { reactionsAfter } from './reactionsAfter'
import { reactionsNow } from './reactionsNow'
import { allergiesAskedAt, refetchReactions } from './sources'

/**
 * `wait` is read when a request comes in, `status` and `answer` once that wait is over, so a
 * change in between shows in the response.
 */
const logs = { status: 200, wait: 0, answer: {} }
let isPageRefused = false

const store = startTestStore()

/** What the keeper does with the logs. */
const sort = (...allergens: string[]) =>
  store.dispatch(
    reactionsSorted({
      babyId: 'mia',
      open: allergens.map((name) => ({ name, allergens: [name] })),
      asOf: askedAt(trackerApi.endpoints.getLogsForBaby.select('mia')(store.getState())),
      allergiesAsOf: allergiesAskedAt(store.getState(), 'mia'),
    }),
  )

// One clock for all: what is stored bears its moment.
beforeAll(() => jest.useFakeTimers())
beforeEach(() => {
  Object.assign(logs, { status: 200, wait: 0, answer: { foods: [] } })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const { url } = request as Request
    if (url.endsWith('/logs')) {
      // Even a wait of 0 goes through a fake timer, so no logs arrive until a test moves the
      // clock.
      await new Promise((resolve) => setTimeout(resolve, logs.wait))
      return Response.json(logs.answer, { status: logs.status })
    }
    if (url.includes('/food/')) return Response.json({}, { status: isPageRefused ? 503 : 404 })
    return Response.json(url.endsWith('/current') ? { activeSkills: [], babyAllergens: [] } : { name: 'Mia' })
  })
  store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: '' }))
  store.dispatch(setActiveBabyId('mia'))
})
afterEach(() => store.dispatch(apiSlice.util.resetApiState()))

/**
 * Awaiting `asked` before the clock moves would hang, as the logs wait for a timer.
 */
const known = async () => {
  const asked = refetchReactions('mia')
  await jest.advanceTimersByTimeAsync(0)
  await asked
  sort()
}

it('holds what is known for a minute, then while a renewal is waited for, and not after a failure', async () => {
  const begun = Date.now()
  const now = () => certaintyOf('mia', begun)
  expect(now()).toBe('awaited')
  await known()
  await jest.advanceTimersByTimeAsync(59_000)
  expect(now()).toBe('certain')

  await jest.advanceTimersByTimeAsync(2000)
  expect(now()).toBe('late')
  store.dispatch(setOffline(true))
  expect(now()).toBe('refused')
  store.dispatch(setOffline(false))

  // Asked for at 61 s, the renewal has 5 s of patience: certain at 65 s, late at 67 s. The logs
  // come at 71 s.
  logs.wait = 10_000
  void refetchReactions('mia')
  await jest.advanceTimersByTimeAsync(4000)
  expect(now()).toBe('certain')
  await jest.advanceTimersByTimeAsync(2000)
  expect(now()).toBe('late')
  await jest.advanceTimersByTimeAsync(5000)
  sort()
  expect(now()).toBe('certain')

  // The last good logs speak for 61 s. At 75 s they are young and the failure isn't told; at 125 s
  // they are 64 s old, and it is.
  Object.assign(logs, { status: 502, wait: 0 })
  void refetchReactions('mia')
  await jest.advanceTimersByTimeAsync(3000)
  expect(now()).toBe('certain')
  await jest.advanceTimersByTimeAsync(50_000)
  expect(now()).toBe('refused')
  logs.wait = 10_000
  void refetchReactions('mia')
  await jest.advanceTimersByTimeAsync(1000)
  expect(now()).toBe('refused')
  // It was sent once more meanwhile.
  await jest.advanceTimersByTimeAsync(14_000)
  logs.wait = 0

  // Status 200 without `foods` must not pass for a baby without reactions.
  Object.assign(logs, { status: 200, answer: {} })
  await known()
  expect(now()).toBe('refused')
})

it('is certain of nothing as long as nobody knows what is in a food that the baby reacted to, however often it asks', async () => {
  await known()
  await jest.advanceTimersByTimeAsync(1000)
  const begun = Date.now()
  // An unknown food takes the place of the logs among the answers, with `asked` 0. It has 5 s from
  // `begun`, and the logs asked for below, 6 s later, don't lengthen that.
  store.dispatch(reactionsSorted({ babyId: 'mia', open: [], unknown: ['soup'], asOf: begun, allergiesAsOf: begun }))
  expect(certaintyOf('mia', begun)).toBe('awaited')
  await jest.advanceTimersByTimeAsync(6000)
  logs.wait = 10_000
  void refetchReactions('mia')
  await jest.advanceTimersByTimeAsync(1000)
  expect(certaintyOf('mia', begun)).toBe('late')

  // What the index doesn't tell of a food, its page does.
  const { allergenFreeOfPages, foodsByIds } = cachedSearchApi.endpoints
  isPageRefused = true
  const pages = store.dispatch(allergenFreeOfPages.initiate({ ids: ['soup'] }))
  await jest.advanceTimersByTimeAsync(6000)
  expect(certaintyOf('mia', begun)).toBe('refused')
  isPageRefused = false
  void pages.refetch()
  await jest.advanceTimersByTimeAsync(0)

  // The foods are asked for only once the logs have named them.
  void store.dispatch(foodsByIds.initiate({ ids: ['soup'], locale: 'en' }))
  expect(certaintyOf('mia', begun)).toBe('awaited')
  await jest.advanceTimersByTimeAsync(10_000)
})

it('reads for a write what stands against an allergen now, however young the last answers are', async () => {
  await known()
  // The answers are 10 s old and would do for `certaintyOf`, but `reactionsNow` without `since`
  // asks again.
  await jest.advanceTimersByTimeAsync(10_000)
  const ask = async (...reactions: string[]) => {
    const stands = reactionsNow('mia')
    await jest.advanceTimersByTimeAsync(1000)
    sort(...reactions)
    return stands
  }
  // Not awaited yet, so that the mark in `lookedAfter` is seen while the question is open.
  const answer = ask('egg')
  expect(lookedAfter.has('mia')).toBe(true)
  expect((await answer)?.suspected.has('egg')).toBe(true)
  expect(lookedAfter.has('mia')).toBe(false)
  await jest.advanceTimersByTimeAsync(10_000)
  logs.status = 500
  expect(await ask()).toBeUndefined()
})

it.each([
  ['fine when the new answers hold nothing against it', {}, [], 'fine'],
  ['suspected when the other parent has logged a reaction', {}, ['egg'], 'suspected'],
  ['not known when the logs are refused', { status: 500 }, [], 'notKnown'],
  ['not known when the answer has no logs in it', { answer: {} }, [], 'notKnown'],
])('praise waits for what is asked for after the write: egg is %s', async (_, changed, reactions, expected) => {
  await known()
  await jest.advanceTimersByTimeAsync(1000)
  let answer: string | undefined
  void reactionsAfter('mia', Date.now()).then((answerFor) => {
    answer = answerFor(['Egg'])
  })
  await jest.advanceTimersByTimeAsync(1000)
  expect(answer).toBeUndefined()

  Object.assign(logs, changed)
  void refetchReactions('mia')
  await jest.advanceTimersByTimeAsync(3000)
  // Logs that were refused or have no `foods` settle it by themselves; good ones have to be sorted
  // first.
  if (expected !== 'notKnown') {
    expect(answer).toBeUndefined()
    sort(...reactions)
  }
  await jest.advanceTimersByTimeAsync(0)
  expect(answer).toBe(expected)
  // The older logs are still in the store, so it isn't their absence that makes an answer
  // `notKnown`.
  expect(trackerApi.endpoints.getLogsForBaby.select('mia')(store.getState()).data).toBeDefined()
})

it('takes no reaction for explained by an allergy that was taken back since', async () => {
  await known()
  await jest.advanceTimersByTimeAsync(10_000)
  const allergiesAsOf = allergiesAskedAt(store.getState(), 'mia')
  let suspected: boolean | undefined
  void reactionsNow('mia').then((reactions) => {
    suspected = reactions?.suspected.has('egg')
  })
  await jest.advanceTimersByTimeAsync(1000)
  const asOf = askedAt(trackerApi.endpoints.getLogsForBaby.select('mia')(store.getState()))
  // New logs sorted with the old allergies: a reaction to egg could be missing because an allergy
  // since taken back explained it. So this must not settle the answer.
  store.dispatch(reactionsSorted({ babyId: 'mia', open: [], asOf, allergiesAsOf }))
  await jest.advanceTimersByTimeAsync(0)
  expect(suspected).toBeUndefined()
  sort('egg')
  await jest.advanceTimersByTimeAsync(0)
  expect(suspected).toBe(true)
})
