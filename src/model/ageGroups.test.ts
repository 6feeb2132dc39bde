/*
 * Checks the choice of group around its limits: an end is exclusive, so exactly 4 months falls
 * into the second group, and a negative age into the first.
 */
import { getBabyTargetAgeGroup, isArticleAppropriateForBaby } from './ageGroups'

const MONTH = 2_630_016_000

it.each([
  [-1, '0-3 months'],
  [3.9, '0-3 months'],
  [4, '4-5 months'],
  [8.9, '6-8 months'],
  [11.9, '9-12 months'],
  [12, '12+ months'],
])('finds the articles for a baby of %s months', (months, group) => {
  jest.useFakeTimers({ now: Date.UTC(2026, 4, 4) })
  expect(getBabyTargetAgeGroup(new Date(Date.now() - months * MONTH).toISOString())).toBe(group)
  jest.useRealTimers()
})

it('finds none without an age', () => {
  // `soon` parses to NaN, which is below no limit, not even infinity.
  expect([getBabyTargetAgeGroup(undefined), getBabyTargetAgeGroup('soon')]).toEqual([undefined, undefined])
  expect(isArticleAppropriateForBaby(['6-8 months'], undefined)).toBe(false)
})
