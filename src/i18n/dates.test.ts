/*
 * Checks the texts made from dates in both languages, against a clock fixed in June 2025.
 */
import { getAgePhrase, getFormattedDate, getLogDay, getLongDate, isISODate } from './dates'
import { i18n } from './language'

beforeAll(() => {
  jest.useFakeTimers({ now: new Date(2025, 5, 15, 3) })
})

// The locale is shared by the whole module, so Spanish would leak into the next test.
afterEach(() => {
  i18n.locale = 'en'
})

// Today is 15 June: 16 May is not yet a whole month ago, 15 May is exactly one, and at 24 months
// the text turns to years.
test.each([
  ['2025-08-01', 'On the way', 'En camino'],
  ['2025-05-16', 'Less than a month', 'Menos de un mes'],
  ['2025-05-15', '1 month', '1 mes'],
  ['2024-04-20', '13 months', '13 meses'],
  ['2023-06-15', '2 years', '2 años'],
])('a baby born on %s is: %s', (birthDate, english, spanish) => {
  expect(getAgePhrase(birthDate)).toBe(english)
  i18n.locale = 'es'
  expect(getAgePhrase(birthDate)).toBe(spanish)
})

test('a bare date is a day of the local calendar', () => {
  const texts = () => [getFormattedDate('2025-03-05'), getLogDay('2025-03-05'), getLongDate('2025-03-05')]
  expect(texts()).toEqual(['Mar 5, 2025', 'Mar 5', 'March 5, 2025'])
  i18n.locale = 'es'
  expect(texts()).toEqual(['5 mar 2025', '5 mar', '5 de marzo de 2025'])
})

test('a birth date stays on its day, wherever it was written', () => {
  const offsets = ['+13:00', '-10:00', 'Z']
  // Midnight at +13:00 is still 4 March in UTC, yet the written day counts.
  const days = offsets.map((offset) => getFormattedDate(`2025-03-05T00:00:00${offset}`))
  expect(days).toEqual(Array(3).fill('Mar 5, 2025'))
})

// 30 February has the right shape but fails as a date.
test.each([
  ['2025-03-05', true],
  ['2025-03-05T00:00:00-05:00', true],
  ['2025-02-30', false],
  ['March 5, 2025', false],
  ['', false],
  [undefined, false],
])('%s is an ISO date: %s', (text, expected) => {
  expect(isISODate(text)).toBe(expected)
})
