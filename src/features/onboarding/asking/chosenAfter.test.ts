/*
 * Replays sequences of taps from an empty choice through toggled() and chosenAfter(), with 'none'
 * as the answer that excludes the others.
 */
import { toggled } from '@/model/toggled'
import { chosenAfter } from './chosenAfter'

it.each([
  [
    ['vegan', 'kosher'],
    ['vegan', 'kosher'],
  ],
  [['vegan', 'kosher', 'none'], ['none']],
  [['none', 'kosher'], ['kosher']],
  [['none', 'none'], []],
])('after taps on %j stands %j', (taps, chosen) => {
  const after = taps.reduce<readonly string[]>((now, tap) => chosenAfter(now, toggled(now, tap), 'none'), [])
  expect(after).toEqual(chosen)
})
