import type { NoteLog } from '@/core/rest'
import type { EatenMeal, FoodLog } from '@/model/logs'

/** A note of the day itself, or what was noted with a food or a meal. */
export type TrackerNoteItem =
  { type: 'individual'; log: NoteLog } | { type: 'food'; log: FoodLog } | { type: 'meal'; log: EatenMeal }

export const textOf = (item: TrackerNoteItem): string => (item.type === 'food' ? item.log.note : item.log.notes)

export const idOf = ({ type, log }: TrackerNoteItem): string => (type === 'individual' ? log.noteId : log.id)

/** Everything noted on a day, newest first. */
export const notesOfDay = (
  notes: readonly NoteLog[],
  foods: readonly FoodLog[],
  meals: readonly EatenMeal[],
): TrackerNoteItem[] =>
  [
    ...notes.map((log) => ({ type: 'individual', log }) as const),
    ...foods.map((log) => ({ type: 'food', log }) as const),
    ...meals.map((log) => ({ type: 'meal', log }) as const),
  ]
    .filter((item) => textOf(item)?.trim())
    .sort((one, other) => other.log.ts - one.log.ts)
