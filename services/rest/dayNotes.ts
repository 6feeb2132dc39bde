/*
 * Keeps a parent's notes for calendar days in baby.dayNotes, one flat list that is filtered by day
 * or month when read. The day is the calendarKey sent with the note and is not worked out from its
 * time.
 */
import { z } from 'zod'
import { type Baby, Day } from '../state/types'
import { anyBody, notFound, type Routes } from './routes'

/**
 * Id and day must both match, so a known id under another day counts as not found.
 */
const findNote = (baby: Baby, day: string, id: string) => {
  const note = baby.dayNotes.find(({ noteId, calendarKey }) => noteId === id && calendarKey === day)
  if (!note) throw notFound('note', id)
  return note
}

export const dayNotes = ({ forBaby }: Routes) => {
  forBaby.write(
    'POST',
    '/v2/babies/:babyId/log-note',
    z.object({ notes: z.string(), ts: z.coerce.number(), calendarKey: Day }),
    ({ baby, body, newId }) => {
      const note = { noteId: newId('note'), ...body }
      baby.dayNotes.push(note)
      return note
    },
  )

  // The hyphen closes the prefix, so a shortened month ending in 1 does not also match months 10
  // to 12.
  forBaby.get('/v2/babies/:babyId/log-note/month/:yearMonth', ({ baby, params: { yearMonth } }) => ({
    notes: baby.dayNotes.filter(({ calendarKey }) => calendarKey.startsWith(`${yearMonth}-`)),
    yearMonth,
  }))

  forBaby.get('/v2/babies/:babyId/log-note/:day', ({ baby, params: { day } }) => ({
    notes: baby.dayNotes.filter(({ calendarKey }) => calendarKey === day),
    calendarKey: day,
  }))

  forBaby.write(
    'PUT',
    '/v2/babies/:babyId/log-note/:day',
    z.object({ noteId: z.string(), notes: z.string() }),
    ({ baby, params, body: { noteId, notes } }) => {
      // Changes the stored note in place; its time and day stay as they were.
      findNote(baby, params.day, noteId).notes = notes
    },
  )

  forBaby.write('DELETE', '/v2/babies/:babyId/log-note/:day/:noteId', anyBody, ({ baby, params }) => {
    const note = findNote(baby, params.day, params.noteId)
    baby.dayNotes = baby.dayNotes.filter((one) => one !== note)
  })
}
