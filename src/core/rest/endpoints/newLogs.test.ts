/*
 * Checks how a log that was just sent is recognised among the stored ones, for single foods and
 * for meals. Each table row changes the sent or the stored side of one matching pair and says
 * whether the log with id 'a' must still be found. Meals run through both finders, since
 * findMealLog compares foods and reactions and findWholeMeal does not.
 */
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { FoodLogEntry, MealLog } from '@/model/logs'
import { findNewLog } from './foodLogs'
import { findMealLog, findWholeMeal } from './mealLogs'

const when = { ts: 5, calendarKey: '2027-01-01' }

const egg = { ...when, foodId: 'egg', notes: 'Half', reactions: ['Hives', 'Cough'], tryAgain: true }
/**
 * The same log as egg in its stored form, where each value sits under a type key and the number 5
 * is the string '5'. The reactions are in reverse order, so the first row also proves that order
 * does not count.
 */
const stored = {
  ts: { N: '5' },
  calendarKey: { S: when.calendarKey },
  notes: { S: 'Half' },
  reactions: { L: [{ S: 'Cough' }, { S: 'Hives' }] },
  tryAgain: { BOOL: true },
}

const { ts, calendarKey } = stored
/**
 * Keeps only the moment and the day: an absent note must equal an empty one.
 */
const saidNothing = { ts, calendarKey }

it.each<[string, Parameters<typeof findNewLog>[2], FoodLogEntry['M'], boolean]>([
  ['as it was sent', egg, stored, true],
  ['with nothing said about it', { ...when, foodId: 'egg', notes: '' }, saidNothing, true],
  ['without its reactions', egg, { ...stored, reactions: { L: [] } }, false],
  ['with one of its reactions', egg, { ...stored, reactions: { L: [{ S: 'Hives' }] } }, false],
  ['with another note', egg, { ...stored, notes: { S: '' } }, false],
  ['on another day', egg, { ...stored, calendarKey: { S: '2026-12-31' } }, false],
  ['not to be tried again', egg, { ...stored, tryAgain: { BOOL: false } }, false],
])('tells whether a food is the one that was sent: stored %s', (_, sent, M, isFound) => {
  const foods = [{ babyId: 'mia', foodId: 'egg', logs: { a: { M } } }]
  expect(findNewLog({ foods }, 'mia', sent)?.log.id).toBe(isFound ? 'a' : undefined)
})

const eaten = [
  { id: 'egg', title: 'Egg' },
  { id: OTHER_FOOD_ID_CONTENTFUL, title: 'Grandma’s #1 sauce' },
]
const stew = { ...when, recipeId: 'stew', notes: 'Half', reactions: ['Hives'], customFoodIds: eaten }
const meal: MealLog = { id: 'a', ...when, notes: 'Half', reactions: ['Hives'], customFoodIds: eaten }
/**
 * The egg matches by id despite its new title. The typed-in food matches by title, though '#1' has
 * become '1', because both titles pass through the notes form before they are compared.
 */
const inSpanish = [
  { id: 'egg', title: 'Huevo' },
  { id: OTHER_FOOD_ID_CONTENTFUL, title: 'Grandma’s 1 sauce' },
].reverse()

// The first boolean is for findMealLog, the second for findWholeMeal. An explicit undefined
// overrides the value from stew, so without customFoodIds the foods are not compared at all.
it.each<[string, Partial<typeof stew>, Partial<MealLog>, boolean, boolean]>([
  ['as it was sent', {}, {}, true, true],
  ['in another language', {}, { customFoodIds: inSpanish }, true, true],
  ['with foods that nobody named', { customFoodIds: undefined }, {}, true, true],
  ['without a reaction', {}, { reactions: [] }, false, true],
  ['with what the other parent has added', { reactions: undefined, notes: 'Ha' }, {}, true, true],
  ['without one of its foods', {}, { customFoodIds: eaten.slice(1) }, false, true],
  ['with another note', {}, { notes: '' }, false, false],
  ['on another day', {}, { calendarKey: '2026-12-31' }, false, false],
])('tells whether a meal is the one that was sent: stored %s', (_, sent, differs, isFound, isFoundAsWhole) => {
  const logs = { recipes: [{ recipeId: 'stew', logs: [{ ...meal, ...differs }] }] }
  const { recipeId, ts, calendarKey, notes } = stew
  expect(findMealLog(logs, { ...stew, ...sent })?.id).toBe(isFound ? 'a' : undefined)
  // The service itself fills in the foods of a meal that is logged as a whole.
  expect(findWholeMeal(logs, { recipeId, ts, calendarKey, notes })?.id).toBe(isFoundAsWhole ? 'a' : undefined)
})
