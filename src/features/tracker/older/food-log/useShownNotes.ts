import { useMemo } from 'react'
import type { LoggedDay } from '../../day/DayPage'
import { notesOfDay, type TrackerNoteItem, textOf } from '../../day/notes'
import { useMealsOf } from '../../shown/foods'
import { useFoodTitles } from './useFoodTitles'

export interface ShownNote {
  item: TrackerNoteItem
  /** Missing as long as the name of what was eaten is on its way. */
  title?: string
  text: string
  /** What the stored text begins with: a meal's title may stand there too. */
  lead: string
}

/** Everything noted on a day, newest first: with a food or a meal, and below that of the day itself. */
export function useShownNotes({ foods, meals, notes }: LoggedDay): ShownNote[] {
  const titleOfFood = useFoodTitles(foods)
  const mealOf = useMealsOf(useMemo(() => meals.map(({ recipeId }) => recipeId), [meals]))
  const titleOf = ({ type, log }: TrackerNoteItem) =>
    type === 'individual' ? 'Note' : type === 'food' ? titleOfFood(log) : mealOf(log.recipeId)?.title

  return [...notesOfDay([], foods, meals), ...notesOfDay(notes, [], [])].map((item) => {
    const title = titleOf(item)
    const stored = textOf(item)
    const lead = item.type === 'meal' && stored.startsWith(`${title}: `) ? `${title}: ` : ''
    return { item, title, text: stored.slice(lead.length), lead }
  })
}
