import { createHash } from 'node:crypto'

/** The same choice for everybody on the same UTC day; more than one are that entry and those after it. */
export const pickOfTheDay = <T>(entries: readonly T[], now: Date, count = 1): T[] => {
  const day = createHash('sha256').update(now.toISOString().slice(0, 10)).digest('hex')
  const start = Number.parseInt(day.slice(0, 8), 16)
  return Array.from({ length: Math.min(count, entries.length) }, (_, step) => (start + step) % entries.length).flatMap(
    (index) => entries[index] ?? [],
  )
}
