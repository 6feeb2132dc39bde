/*
 * Checks the day's index against a separate calculation with node's own hash, and the filling and
 * shortening of texts against written results.
 */
import { createHash } from 'node:crypto'
import { getRandomIndex } from './dailyPick'
import { interpolateAllergen, interpolateBabyName, shortened } from './texts'

describe('the pick of the day', () => {
  // One second before midnight UTC, so that advancing by a single second changes the day.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-09T23:59:59Z') }))
  afterEach(() => jest.useRealTimers())

  // The first eight hex digits of the hash make a 32-bit number, and the remainder keeps it below
  // the length.
  const expected = (day: string, length: number) =>
    Number.parseInt(createHash('sha256').update(day).digest('hex').slice(0, 8), 16) % length

  it('is the same all day and moves on at midnight UTC', () => {
    expect(getRandomIndex(1000)).toBe(expected('2025-03-09', 1000))
    jest.advanceTimersByTime(1000)
    expect(getRandomIndex(1000)).toBe(expected('2025-03-10', 1000))
  })

  it('goes on from the start of the list', () => {
    const first = expected('2025-03-09', 5)
    expect(getRandomIndex(5, 5)).toEqual([0, 1, 2, 3, 4].map((step) => (first + step) % 5))
  })
})

it('fills the first place of a text, whatever the name holds', () => {
  // In a plain replacement string, "$&" would put the matched place back in.
  const text = interpolateBabyName('[[name]] tries [[allergen]]. Well done, [[name]]!', '$& Lía')
  expect(interpolateAllergen(text, 'egg')).toBe('$& Lía tries egg. Well done, [[name]]!')
  expect(interpolateBabyName(undefined, 'Lía')).toBeUndefined()
})

// At 12 the cut leaves "Cut the banan", and the broken word goes together with the blank before
// it.
it.each([
  ['Cut the banana', 14, 'Cut the banana'],
  ['Cut the banana, then mash it', 14, 'Cut the banana…'],
  ['Cut the banana, then mash it', 12, 'Cut the…'],
  ['Cut the banana, then mash it', 16, 'Cut the banana…'],
])('shortens “%s” to %i letters without breaking a word', (text, length, short) => {
  expect(shortened(text, length)).toBe(short)
})
