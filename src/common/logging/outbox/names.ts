/*
 * Puts kept logs into words for the parent, from the title, the day and the baby's name. Parts
 * that are unknown are left out together with their commas.
 */
import { calendarNames, getLogDay, i18n, translate } from '@/i18n'
import { dateOfCalendarKey, getCalendarKey } from '@/model/days'
import { itemsOf } from './items'
import type { OutboxLog } from './slice'

const DAY_MS = 24 * 60 * 60 * 1000
/** A weekday names only one day of the last week. */
const WEEK = 7

function nameOfDay(calendarKey: string): string {
  const day = dateOfCalendarKey(calendarKey)
  // Rounding keeps whole days where the clocks change in between: 23 hours give 0.96 and count as
  // 1.
  const age = Math.round((dateOfCalendarKey(getCalendarKey()).getTime() - day.getTime()) / DAY_MS)
  if (age === 0) return translate('unsaved.today')
  // Ages 1 to 6 get a weekday. At 7 it would be today's own, and a day ahead has a negative age,
  // so both fall through to `getLogDay`.
  const weekday = age > 0 && age < WEEK ? calendarNames[i18n.locale].days[day.getDay()] : undefined
  return weekday ?? getLogDay(day)
}

type Baby = { id: string; name?: string }

/** When it was, and of which baby: "Friday, Ada". */
export function placeOf(kept: OutboxLog, babies: readonly Baby[]): string {
  const day = itemsOf(kept)[0]?.calendarKey
  const baby = babies.find(({ id }) => id === kept.args.babyId)
  return [day && nameOfDay(day), baby?.name].filter(Boolean).join(', ')
}

/** "Egg, Friday, Ada, and 2 more". */
export function nameAll(logs: readonly OutboxLog[], babies: readonly Baby[]): string {
  const [first = '', ...others] = logs.map((kept) => [kept.title, placeOf(kept, babies)].filter(Boolean).join(', '))
  return others.length > 0 ? translate('unsaved.andMore', { first, count: others.length }) : first
}
