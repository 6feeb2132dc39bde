/*
 * Moves a faked clock from day to day and checks which item comes first, with each baby's first
 * day and test offset kept in device storage between calls.
 */
import { deviceStorage } from '@/platform'
import { applyDailyRotation, setTestDaysOffset } from './rotation'

const items = ['a', 'b', 'c', 'd', 'e']
const on = (day: string) => jest.setSystemTime(new Date(`${day}T23:59:00Z`))

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
  await deviceStorage.clear()
})
afterEach(() => jest.useRealTimers())

it('begins with the next article each day, and again with the first after the last', async () => {
  on('2027-01-01')
  expect(await applyDailyRotation(items, 'leo')).toEqual(items)
  // Seven days after the first call, 7 % 5 = 2, so the list begins at index 2.
  on('2027-01-08')
  expect(await applyDailyRotation(items, 'leo')).toEqual(['c', 'd', 'e', 'a', 'b'])
  expect(await applyDailyRotation(items, 'mia')).toEqual(items)
  on('2027-01-11')
  expect(await applyDailyRotation(items, 'leo')).toEqual(items)
})

it('shows a later day to who tries it out, and starts anew where the stored day is none', async () => {
  on('2027-01-01')
  await setTestDaysOffset(1, 'leo')
  expect(await applyDailyRotation(items, 'leo')).toEqual(['b', 'c', 'd', 'e', 'a'])
  await deviceStorage.setItem('readiness_quiz_articles_initial_date_leo', 'soon')
  // 'soon' is no date, so today is stored as the first day, and 0 - 3 is held at 0.
  await setTestDaysOffset(-3, 'leo')
  expect(await applyDailyRotation(items, 'leo')).toEqual(items)
})
