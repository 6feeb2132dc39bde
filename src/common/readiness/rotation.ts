import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { captureException } from '@/core/reports'
import { deviceStorage } from '@/platform'

const DAY = 86_400_000

const initialDateKey = (babyId: string) => `readiness_quiz_articles_initial_date_${babyId}`
const offsetKey = (babyId: string) => `readiness_quiz_articles_test_days_offset_${babyId}`

/** The day changes at the same moment everywhere, whatever the clock of the phone says. */
const getTodayUTC = (): Date => new Date(Math.floor(Date.now() / DAY) * DAY)

/** A phone that keeps nothing shows the articles all the same. */
async function orElse<Value>(value: Value, ask: () => Promise<Value>): Promise<Value> {
  try {
    return await ask()
  } catch (error) {
    captureException(error)
    return value
  }
}

export const resetInitialDate = (babyId: string): Promise<void> =>
  orElse(undefined, () => deviceStorage.setItem(initialDateKey(babyId), getTodayUTC().toISOString()))

export async function getOrSetInitialDate(babyId: string): Promise<Date> {
  const stored = await orElse(null, () => deviceStorage.getItem(initialDateKey(babyId)))
  const date = parseISO(stored ?? '')
  if (isValid(date)) return date
  await resetInitialDate(babyId)
  return getTodayUTC()
}

/** By so many days the articles are ahead, to see what a later day brings. */
export async function getTestDaysOffset(babyId: string): Promise<number> {
  const stored = await orElse(null, () => deviceStorage.getItem(offsetKey(babyId)))
  return Number.parseInt(stored ?? '', 10) || 0
}

export const setTestDaysOffset = (days: number, babyId: string): Promise<void> =>
  orElse(undefined, () => deviceStorage.setItem(offsetKey(babyId), String(days)))

export const resetTestDaysOffset = (babyId: string): Promise<void> =>
  orElse(undefined, () => deviceStorage.removeItem(offsetKey(babyId)))

export async function getDaysSinceInitial(babyId: string): Promise<number> {
  const [initial, offset] = await Promise.all([getOrSetInitialDate(babyId), getTestDaysOffset(babyId)])
  return Math.max(0, Math.floor((getTodayUTC().getTime() - initial.getTime()) / DAY) + offset)
}

export function rotateArray<Item>(items: readonly Item[], days: number): readonly Item[] {
  const first = items.length > 0 ? days % items.length : 0
  return first === 0 ? items : [...items.slice(first), ...items.slice(0, first)]
}

/** Each day another article comes first. */
export const applyDailyRotation = async <Item>(items: readonly Item[], babyId: string): Promise<readonly Item[]> =>
  rotateArray(items, await getDaysSinceInitial(babyId))
