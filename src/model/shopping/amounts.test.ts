/*
 * Checks how amounts on the shopping list are read, written as fractions and joined with units, in
 * tables of input and expected result.
 */
import { i18n, type Language } from '@/i18n'
import {
  amountOfLine,
  convertDecimalToFraction,
  extractQuantityUnit,
  getUnitDisplayText,
  lineUnitOf,
  parseQuantityForPlural,
} from './amounts'

// The last table switches the shared locale, so each test must hand it back in English.
afterEach(() => {
  i18n.locale = 'en'
})

test.each([
  ['1/2', 0.5],
  ['1 1/2', 1.5],
  ['2 1/4', 2.25],
  ['3/0', 3],
  ['0/5', 0],
  ['1.5', 1.5],
  [' 3 ', 3],
  ['2 cups', 2],
  ['abc', 1],
  ['', 1],
])('"%s" counts as %d', (text, number) => {
  // A zero on either side of the slash skips the division: '3/0' falls back to its leading 3,
  // '0/5' to 0. Text without a number counts as 1, giving the singular.
  expect(parseQuantityForPlural(text)).toBe(number)
})

test.each([
  ['0.5', '1/2'],
  ['0.33', '1/3'],
  ['0.12', '1/8'],
  ['0.3', '3/10'],
  ['0.2', '1/5'],
  ['0.45', '4/9'],
  ['1.5', '3/2'],
  ['2.25', '9/4'],
  ['0.0625', '1/14'],
  ['0.005', '0'],
  ['0.99', '0.99'],
  ['2', '2'],
  ['1.0', '1.0'],
  ['1/2', '1/2'],
  [' 0.5 ', '1/2'],
  ['abc', 'abc'],
  ['1.5 kg', '1.5 kg'],
  ['0.5-1', '0.5-1'],
])('"%s" is written "%s"', (text, written) => {
  // The first denominator up to 16 that comes closer than 0.01 wins, so '0.0625' stops at 1/14
  // before reaching 1/16.
  expect(convertDecimalToFraction(text)).toBe(written)
})

test.each([
  ['1 cup Spinach', 'spinach', '1 cup'],
  ['2 Eggs large', 'eggs', '2 large'],
  ['Spinach', 'Spinach', 'Spinach'],
  ['0.5 cup', 'Milk', '0.5 cup'],
  ['1 egg egg', 'egg', '1 egg'],
  ['1 cup', '', '1 cup'],
])('"%s" of %s is "%s"', (lineUnit, title, amount) => {
  // A title at the end is cut there only, so '1 egg egg' keeps its first "egg".
  expect(extractQuantityUnit(lineUnit, title)).toBe(amount)
})

test.each([
  ['0.5 cup', 'Milk', '1/2 cup'],
  ['1.5 cups Spinach', 'Spinach', '3/2 cups'],
  ['1 1/2 cups', 'Milk', '1 1/2 cups'],
  ['serving', 'Milk', '1 piece'],
  ['', 'Milk', '1 piece'],
  ['2 pieces', 'Apple', '2 pieces'],
  ['Banana 2', 'Banana', '2'],
])('a line with "%s" of %s shows "%s"', (lineUnit, title, amount) => {
  expect(amountOfLine({ lineUnit, title })).toBe(amount)
})

test.each<[Language, string, string, string]>([
  ['en', '0.5', 'cup', '1/2 cup'],
  ['en', '2', 'cup', '2 cups'],
  ['en', '1.5', 'piece', '3/2 pieces'],
  ['en', '1 1/2', 'cup', '1 1/2 cups'],
  ['en', '3', 'tbsp', '3 tbsp'],
  ['en', '', 'cup', ' cup'],
  ['es', '2', 'taza', '2 tazas'],
  ['es', '1', 'pieza', '1 pieza'],
])('in "%s", "%s" and "%s" are saved as "%s"', (language, quantity, unit, lineUnit) => {
  // Must precede the calls, which compare units with texts of the current language.
  i18n.locale = language
  expect(lineUnitOf(quantity, unit)).toBe(lineUnit)
  expect(getUnitDisplayText(unit, 1)).toBe(unit)
})
