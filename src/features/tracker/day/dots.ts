import type { CalendarDot } from '@/ui'
import type { Logs } from './useLogs'

/** What the calendar marks a day with, in the order of the dots; the legend shows them in its own. */
export const DOTS = {
  foods: { color: '#446CB8', label: 'tracker.foods' },
  reactions: { color: '#B2351D', label: 'tracker.reactions' },
  meals: { color: '#0B673B', label: 'tastara.tracker.legend.meals' },
  notes: { color: '#F2782A', label: 'tracker.notes' },
} as const satisfies Record<string, CalendarDot>

const order = [DOTS.foods, DOTS.reactions, DOTS.meals, DOTS.notes]

/** Each combination is one list, so that only the days whose dots change are drawn again. */
const combinations = Array.from({ length: 2 ** order.length }, (_, bits) =>
  order.filter((_dot, position) => bits & (1 << position)),
)

type Days = Pick<Logs, 'foodDays' | 'mealDays'> & { noteDays: readonly ReadonlyMap<string, unknown>[] }

/** The dots of some days. Reactions to meals are marked on the foods that they were logged with. */
export const dotsOf = (days: readonly string[], { foodDays, mealDays, noteDays }: Days) =>
  new Map(
    days.map((day) => {
      const foods = foodDays.get(day) ?? []
      const marks = [
        foods.length > 0,
        foods.some(({ reactions }) => reactions.length > 0),
        mealDays.has(day),
        noteDays.some((month) => month.has(day)),
      ]
      const bits = marks.reduce((sum, isMarked, position) => sum + (isMarked ? 1 << position : 0), 0)
      return [day, combinations[bits] ?? []]
    }),
  )
