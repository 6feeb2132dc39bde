/*
 * Writes a baby's food logs, meals and day notes as one CSV table. Rows are first collected with
 * their moment, then sorted by it, so the three kinds end up mixed in order of time.
 */
import { recipeById } from '../catalogue'
import { momentOf } from '../changes/logs'
import type { Context } from '../context'
import { readCustomFood } from '../state/customFoods'
import { dayOf } from '../state/days'
import type { Baby, Day } from '../state/types'
import type { View } from '../view'
import { loggedTitle } from './records'
import type { Routes } from './routes'

const HEAD = 'type,date,time,title,notes,reactions\r\n'

/** A cell that a spreadsheet would run as a formula is written as text. */
const cell = (text: string) => {
  // The apostrophe goes in before the quoting, so it lands inside the quotes: =1,2 becomes
  // "'=1,2".
  const plain = /^[=+\-@\t\r]/.test(text) ? `'${text}` : text
  return /[",\n\r]/.test(plain) ? `"${plain.replaceAll('"', '""')}"` : plain
}

const csvOf = (baby: Baby, { language }: View, timeZone: string): string => {
  const time = new Intl.DateTimeFormat('en-GB', { timeZone, timeStyle: 'short' })
  const lines: { ts: number; text: string }[] = []
  const add = (type: string, log: { ts: number; calendarKey: Day | null }, title: string, rest: string[]) => {
    const moment = momentOf(log.ts)
    // The day chosen for the log wins over the day of its timestamp. These four cells and the two
    // in rest must add up to the six columns of HEAD.
    const cells = [type, log.calendarKey ?? dayOf(moment, timeZone), time.format(moment), title, ...rest]
    lines.push({ ts: moment.getTime(), text: `${cells.map(cell).join(',')}\r\n` })
  }

  for (const log of baby.foodLogs) {
    add('food', log, loggedTitle(log, language), [readCustomFood(log.notes).note, log.reactions.join('; ')])
  }
  for (const log of baby.mealLogs) {
    // A recipe that the catalogue lacks is shown by its id.
    const title = recipeById.get(log.recipeId)?.title[language] ?? log.recipeId
    add('meal', log, title, [log.notes, log.reactions.join('; ')])
  }
  // Title and reactions stay empty to keep the columns aligned.
  for (const note of baby.dayNotes) add('note', note, '', [note.notes, ''])

  // Sorting is stable, so rows of the same moment keep the order food, meal, note.
  lines.sort((a, b) => a.ts - b.ts)
  return HEAD + lines.map(({ text }) => text).join('')
}

export const exports = ({ forBaby }: Routes, context: Context) => {
  forBaby.get('/v2/export/:babyId', ({ baby, view, reply }) => {
    reply.type('text/csv; charset=utf-8')
    return csvOf(baby, view, context.timeZone)
  })
}
