import { foodById, recipeById } from '../catalogue'
import { momentOf } from '../changes/logs'
import type { Context } from '../context'
import { customFoodTitle } from '../state/customFoods'
import { dayOf } from '../state/days'
import type { Baby } from '../state/types'
import type { View } from '../view'
import type { Routes } from './routes'

const HEAD = ['type', 'date', 'time', 'title', 'notes', 'reactions']

/** A cell that a spreadsheet would run as a formula is written as text. */
const cell = (text: string) => {
  const plain = /^[=+\-@\t\r]/.test(text) ? `'${text}` : text
  return /[",\n\r]/.test(plain) ? `"${plain.replaceAll('"', '""')}"` : plain
}

const csvOf = (baby: Baby, { language }: View, timeZone: string): string => {
  const time = new Intl.DateTimeFormat('en-GB', { timeZone, hour: '2-digit', minute: '2-digit' })
  const lines = [
    ...baby.foodLogs.map((log) => ({
      ...log,
      type: 'food',
      title: customFoodTitle(log.notes) ?? foodById.get(log.foodId)?.title[language] ?? log.foodId,
      notes: log.notes.replace(/^CUSTOM_FOOD#[^#]*#/, ''),
    })),
    ...baby.mealLogs.map((log) => ({
      ...log,
      type: 'meal',
      title: recipeById.get(log.recipeId)?.title[language] ?? log.recipeId,
    })),
    ...baby.dayNotes.map((note) => ({ ...note, type: 'note', title: '', reactions: [] })),
  ]
  const rows = lines
    .map((line) => ({ ...line, moment: momentOf(line.ts) }))
    .sort((a, b) => a.moment.getTime() - b.moment.getTime())
    .map(({ type, moment, calendarKey, title, notes, reactions }) => [
      type,
      calendarKey ?? dayOf(moment, timeZone),
      time.format(moment),
      title,
      notes,
      reactions.join('; '),
    ])
  return [HEAD, ...rows].map((row) => `${row.map(cell).join(',')}\r\n`).join('')
}

export const exports = ({ forBaby }: Routes, context: Context) => {
  forBaby.get('/v2/export/:babyId', ({ baby, view, reply }) => {
    reply.type('text/csv; charset=utf-8')
    return csvOf(baby, view, context.timeZone)
  })
}
