/*
 * Checks the timing rules of `certaintyAt` and `nextChange` with a fixed `now`, without clock or
 * store. An answer is young for 60 s and a renewal gets 5 s, so samples such as 59 and 61 s, or 4
 * and 6 s, lie on either side of a limit.
 */
import { certaintyAt, nextChange } from './certaintyAt'

const MINUTE = 60_000
const now = 100 * MINUTE
const ago = (seconds: number) => now - seconds * 1000

const young = { asked: ago(59), awaited: ago(59), hasFailed: false }
const old = { asked: ago(61), awaited: ago(61), hasFailed: false }
const renewed = { ...old, awaited: ago(4) }
const missing = { asked: 0, awaited: ago(4), hasFailed: false }
const failed = { ...old, awaited: ago(1), hasFailed: true }

const always = { asleep: 0, awake: 0 }
/**
 * `lastKnown` was 30 s old when the app fell asleep, so it held then, and 4 s after waking it has
 * 1 s left to be renewed.
 */
const back = { asleep: ago(600), awake: ago(4) }
const lastKnown = { asked: ago(630), awaited: ago(630), hasFailed: false }

it.each([
  ['an answer holds for a minute', [young], always, 'certain'],
  ['and no longer', [young, old], always, 'late'],
  ['a late renewal gets a little time', [young, renewed], always, 'certain'],
  ['so does a first answer', [missing], always, 'certain'],
  ['but only the answer that it renews', [old, { ...young, awaited: ago(1) }], always, 'late'],
  ['a failure says nothing while the last answer is young', [{ ...young, hasFailed: true }], always, 'certain'],
  ['and is told afterwards, also while it is asked for again', [young, failed], always, 'refused'],
  [
    'nothing grows late while the app sleeps',
    [lastKnown],
    { asleep: ago(600), awake: Number.POSITIVE_INFINITY },
    'certain',
  ],
  ['nor right after it wakes up', [lastKnown], back, 'certain'],
  ['a request that was lost in its sleep isn’t told yet', [{ ...lastKnown, hasFailed: true }], back, 'awaited'],
  ['what had failed before is', [{ ...failed, asked: ago(700) }], back, 'refused'],
  ['it has to be renewed soon', [lastKnown], { ...back, awake: ago(6) }, 'late'],
] as const)('%s', (_, answers, sleep, certainty) => {
  expect(certaintyAt(now, answers, sleep)).toBe(certainty)
})

it('tells when time alone changes that', () => {
  // `young` turns old in 1 s, and the patience for `renewed` ends in 1 s too.
  expect(nextChange(now, [young, renewed], always)).toBe(now + 1000)
  expect(nextChange(now, [failed, young], back)).toBe(now + 1000)
  // The moments are all past, so `Math.min` gets nothing and gives infinity: no timer is needed.
  expect(nextChange(now, [old], always)).toBe(Number.POSITIVE_INFINITY)
})
