import type { CalendarDot } from '@/ui'
import type { Logs } from './useLogs'

type Days = Pick<Logs, 'foodDays' | 'mealDays'> & { noteDays: readonly ReadonlyMap<string, unknown>[] }

/** Whether a day holds something. Reactions to meals are marked on the foods that they were logged with. */
const holds = {
  foods: (day: string, { foodDays }: Days) => foodDays.has(day),
  reactions: (day: string, { foodDays }: Days) => foodDays.get(day)?.some(({ reactions }) => reactions.length > 0),
  meals: (day: string, { mealDays }: Days) => mealDays.has(day),
  notes: (day: string, { noteDays }: Days) => noteDays.some((month) => month.has(day)),
}

export type DayMark = CalendarDot & { of: keyof typeof holds }

/** The dots of some days, in the order of the given marks. */
export function dotting(marks: readonly DayMark[]) {
  // Each combination is one list, so that only the days whose dots change are drawn again.
  const combinations = Array.from({ length: 2 ** marks.length }, (_, bits) =>
    marks.filter((_mark, position) => bits & (1 << position)),
  )
  return (days: readonly string[], logs: Days) =>
    new Map(
      days.map((day) => {
        const bits = marks.reduce((sum, { of }, position) => sum + (holds[of](day, logs) ? 1 << position : 0), 0)
        return [day, combinations[bits] ?? []]
      }),
    )
}
