type OfDay = { calendarKey: string }

const sortedBefore = new WeakMap<readonly OfDay[], ReadonlyMap<string, OfDay[]>>()

/** Food logs, meal logs or notes by their day, in the order given. A list is sorted once. */
export function sortIntoDays<Log extends OfDay>(logs: readonly Log[]): ReadonlyMap<string, readonly Log[]> {
  const known = sortedBefore.get(logs)
  if (known) return known as ReadonlyMap<string, Log[]>
  const days = new Map<string, Log[]>()
  for (const log of logs) {
    const day = days.get(log.calendarKey)
    if (day) day.push(log)
    else days.set(log.calendarKey, [log])
  }
  sortedBefore.set(logs, days)
  return days
}
