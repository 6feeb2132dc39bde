/*
 * Checks the arithmetic of the months on its own, then the picker as a user meets it, with a small
 * parent that holds the day. Dates are fixed, so the results don't depend on when the tests run.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { DayPicker } from './DayPicker'
import { monthAfter, weeksOf } from './months'

const Picker = () => {
  const [day, setDay] = useState('2026-08-12')
  return <DayPicker day={day} onDayPress={setDay} />
}

it.each([
  // A February of four whole weeks, a month over six weeks, and the turn of a year.
  ['2026-02', 4, '2026-02-01', '2026-02-28'],
  ['2026-08', 6, '2026-07-26', '2026-09-05'],
  ['2026-12', 5, '2026-11-29', '2027-01-02'],
])('lays out %s in whole weeks', (month, count, first, last) => {
  const weeks = weeksOf(month)
  // The count of weeks, the first cell and the last one pin down the whole grid. August 2026
  // begins on a Saturday, so its first week reaches back to July 26.
  expect([weeks.length, weeks[0]?.[0], weeks.at(-1)?.[6]]).toEqual([count, first, last])
  expect(monthAfter('2026-12')).toBe('2027-01')
  expect(monthAfter('2026-01', -1)).toBe('2025-12')
})

it('shows the month that the parent turns to, and that of a day chosen outside it', () => {
  render(<Picker />)
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
  press('Next month')
  press('Next month')
  expect(screen.getByText('October 2026')).toBeTruthy()
  // October's first row starts on September 27, so this day is on screen as one of the neighbours.
  press('September 30, 2026')
  expect(screen.getByText('September 2026')).toBeTruthy()
  expect(screen.getByRole('button', { name: 'September 30, 2026', selected: true })).toBeTruthy()
})
