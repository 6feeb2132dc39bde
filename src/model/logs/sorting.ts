import { ownFood } from '../foods'
import type { FoodLog } from './foodLogs'

type Groups<Log> = ReadonlyMap<string, readonly [Log, ...Log[]]>

/** Each group, and the groups among themselves, keep the order of the list. */
export function groupLogs<Log>(logs: readonly Log[], keyOf: (log: Log) => string): Groups<Log> {
  const groups = new Map<string, [Log, ...Log[]]>()
  for (const log of logs) {
    const group = groups.get(keyOf(log))
    if (group) group.push(log)
    else groups.set(keyOf(log), [log])
  }
  return groups
}

/** A list is sorted once, however many screens ask. */
function sortingBy<Sorted extends object>(keyOf: (log: Sorted) => string) {
  const sortedBefore = new WeakMap<readonly Sorted[], Groups<Sorted>>()
  return <Log extends Sorted>(logs: readonly Log[]): Groups<Log> => {
    const groups = sortedBefore.get(logs) ?? groupLogs(logs, keyOf)
    sortedBefore.set(logs, groups)
    return groups as Groups<Log>
  }
}

/** Food logs, meal logs or notes by their day. */
export const sortIntoDays = sortingBy<{ calendarKey: string }>(({ calendarKey }) => calendarKey)

/** Their days, the newest first: a log can be written days after the meal. */
export const newestDayFirst = <Log extends { calendarKey: string }>(logs: readonly Log[]) =>
  [...sortIntoDays(logs)].sort(([one], [other]) => other.localeCompare(one))

/** The id of a logged food's card. All foods that a parent typed in share one `foodId`, so a title makes the difference. */
const foodKeyOf = ({ foodId, customTitle }: Pick<FoodLog, 'foodId' | 'customTitle'>): string =>
  customTitle === undefined ? foodId : ownFood(customTitle).id

/** Food logs by the id of the food's card. */
export const sortIntoFoods = sortingBy(foodKeyOf)
