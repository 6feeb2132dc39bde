/*
 * Checks which notes are found for a food and in what order, and how a note's day is written. The
 * logs go through readFoodLogs first, so the tests start from stored entries.
 */
import { OTHER_FOOD_ID_CONTENTFUL, ownFood } from '@/model/foods'
import { readFoodLogs } from '@/model/logs'
import { notesOfFood } from './foodNotes'
import { noteDay, noteDayFirst } from './noteDays'

/**
 * The day is put after a fixed 0, so it has to be a single digit.
 */
const entry = (day: number, notes: string) => ({
  M: { notes: { S: notes }, calendarKey: { S: `2026-05-0${day}` }, ts: { N: String(day) } },
})
/**
 * The blank note b and the empty one e must not show up. Note g names no food, so it is expected
 * under Pear as well as under the shared food.
 */
const logs = readFoodLogs([
  { babyId: 'b', foodId: 'egg', logs: { a: entry(1, 'Scrambled'), b: entry(2, ' ') } },
  {
    babyId: 'b',
    foodId: OTHER_FOOD_ID_CONTENTFUL,
    logs: {
      c: entry(3, 'CUSTOM_FOOD#Pear#liked it'),
      d: entry(5, 'CUSTOM_FOOD#Pear#a#b'),
      e: entry(6, 'CUSTOM_FOOD#Pear#'),
      f: entry(4, 'CUSTOM_FOOD#Pie#warm'),
      g: entry(7, 'At the fair'),
    },
  },
])

it.each([
  [{ id: 'egg', title: 'Egg' }, ['Scrambled']],
  [ownFood('Pear'), ['At the fair', 'a#b', 'liked it']],
  [{ id: OTHER_FOOD_ID_CONTENTFUL, title: 'Other' }, ['At the fair', 'Pear: a#b', 'Pie: warm', 'Pear: liked it']],
])('finds what was noted with %j, newest first', (food, texts) => {
  expect(notesOfFood(logs, food).map(({ text }) => text)).toEqual(texts)
})

it('writes the day of a note above it and on its own sheet', () => {
  const forms = (language: 'en' | 'es') => [noteDay, noteDayFirst].map((form) => form('2026-03-05', language))
  expect([forms('en'), forms('es')]).toEqual([
    ['Mar 5', '5 Mar'],
    ['5 Mar', '5 Mar'],
  ])
})
