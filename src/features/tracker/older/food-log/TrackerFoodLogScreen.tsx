/*
 * Joins the calendar page with the lists of its day. The allergens are asked for here once, and
 * the one answer goes two ways: to the page among its needs, and to the lists beside the day's own
 * answers.
 */
import { known, useGetAllergensQuery } from '@/core/rest'
import { DayPage } from '../../day/DayPage'
import type { DayMark } from '../../day/dots'
import { DayLists } from './DayLists'

/**
 * One entry for each kind of mark, with its colour and the key of its label.
 */
const marks: readonly DayMark[] = [
  { of: 'foods', color: '#4B7BE5', label: 'tracker.foods' },
  { of: 'reactions', color: '#FF6736', label: 'tracker.reactions' },
  { of: 'notes', color: '#34C759', label: 'tracker.notes' },
]

/** The calendar, and what was eaten and noted on its day. */
export function TrackerFoodLogScreen() {
  const allergens = known(useGetAllergensQuery())
  return (
    <DayPage calendar={{ marks, hasLineBelow: true }} needs={[allergens]}>
      {(logged, answers) => <DayLists {...logged} answers={answers} allergens={allergens} />}
    </DayPage>
  )
}
