/*
 * Checks the way of a stored log to the screens: notes are split into a typed title and the
 * parent's note, food and meal logs become flat lists with the newest first, and these are grouped
 * by day or by food. Moments are built at local noon, as day keys are local too, so the expected
 * days don't depend on the time zone.
 */
import { OTHER_FOOD_ID_CONTENTFUL, ownFood } from '../foods'
import {
  type FoodLogEntry,
  type MealLog,
  readFoodLogs,
  readMealLogs,
  readNotes,
  sortIntoDays,
  sortIntoFoods,
  type TrackedFood,
  writeNotes,
} from '.'

const noonOfThird = new Date(2026, 4, 3, 12).getTime() / 1000

it.each([
  [{ note: 'Loved it' }, 'Loved it'],
  [{ customTitle: 'Soup', note: '' }, 'CUSTOM_FOOD#Soup#'],
  [{ customTitle: 'Soup', note: 'the #1 of the week' }, 'CUSTOM_FOOD#Soup#the #1 of the week'],
])('keeps %j', (notes, stored) => {
  expect(writeNotes(notes)).toBe(stored)
  // Only the first "#" after the mark ends the title. The later ones are joined back into the
  // note, so "the #1 of the week" survives.
  expect(readNotes(stored)).toEqual(notes)
})

it('never lets a typed title end before its own end', () => {
  expect(readNotes(writeNotes({ customTitle: 'Puree #2', note: 'warm' }))).toEqual({
    customTitle: 'Puree 2',
    note: 'warm',
  })
  // Without its only character the title would be empty and read as no typed-in food, so the wide
  // sign takes its place.
  expect(readNotes(writeNotes({ customTitle: '#', note: '' })).customTitle).toBe('＃')
  expect(readNotes('CUSTOM_FOOD#Soup')).toEqual({ customTitle: 'Soup', note: '' })
  expect(readNotes('CUSTOM_FOOD# #Warm')).toEqual({ note: 'Warm' })
})

it('reads old and new logs in one way and in their order', () => {
  const log = (M: FoodLogEntry['M']): FoodLogEntry => ({ M })
  // Milliseconds: `old` stores them as they are, above `LAST_SECOND`, and is divided by 1000 on
  // reading. The other two store seconds.
  const noon = (day: number) => new Date(2026, 4, day, 12).getTime()
  const foods: TrackedFood[] = [
    {
      babyId: 'b',
      foodId: 'egg',
      logs: {
        old: log({ ts: { N: String(noon(3)) } }),
        new: log({
          ts: { N: String(noon(5) / 1000) },
          calendarKey: { S: '2026-05-05' },
          reactions: { L: [{ S: 'Hives' }] },
        }),
      },
    },
    { babyId: 'b', foodId: 'pear', logs: { middle: log({ ts: { N: String(noon(4) / 1000) } }) } },
  ]
  const logs = readFoodLogs(foods)
  expect(logs.map(({ id, calendarKey, reactions }) => [id, calendarKey, reactions])).toEqual([
    ['new', '2026-05-05', ['Hives']],
    ['middle', '2026-05-04', []],
    ['old', '2026-05-03', []],
  ])
  // The result is kept by the identity of the array, so the same `foods` must give the very same
  // list.
  expect(readFoodLogs(foods)).toBe(logs)
  expect(sortIntoDays(logs).get('2026-05-03')).toEqual([logs[2]])
})

it.each([
  ['a day with a time', '2026-05-03T10:00:00.000Z', 1],
  ['no day but words', 'Invalid date', noonOfThird],
  ['no day, the moment in milliseconds', undefined, noonOfThird * 1000],
  ['a day, and a moment that is none', '2026-05-03', '2026-05-03T10:00:00Z'],
])('shows a log on its day when the service has %s', (_, calendarKey, ts) => {
  const food = { M: { calendarKey: calendarKey === undefined ? undefined : { S: calendarKey }, ts: { N: String(ts) } } }
  const logs = [
    ...readFoodLogs([{ babyId: 'b', foodId: 'egg', logs: { food } }]),
    ...readMealLogs([{ recipeId: 'stew', logs: [{ id: 'meal', calendarKey, ts } as MealLog] }]),
  ]
  expect(logs.map((log) => log.calendarKey)).toEqual(['2026-05-03', '2026-05-03'])
  // A moment written as a text becomes NaN and then 0 in both readers, so its day can only come
  // from the key.
  expect(logs[0]?.ts).toBe(logs[1]?.ts)
})

it('tells typed-in foods apart by their titles, though all share one id', () => {
  const log = (id: string, notes: string): [string, FoodLogEntry] => [id, { M: { notes: { S: notes } } }]
  const typed = [log('1', 'CUSTOM_FOOD#Soup#Warm'), log('2', 'CUSTOM_FOOD#Pie#'), log('3', 'CUSTOM_FOOD#Soup#')]
  const foods = sortIntoFoods(
    readFoodLogs([{ babyId: 'b', foodId: OTHER_FOOD_ID_CONTENTFUL, logs: Object.fromEntries(typed) }]),
  )
  // Without `ts` all three logs count as 0, and the stable sort leaves them in the order of their
  // ids.
  expect(foods.get(ownFood('Soup').id)?.map(({ id }) => id)).toEqual(['1', '3'])
  expect(foods.get(ownFood('Pie').id)).toHaveLength(1)
})
