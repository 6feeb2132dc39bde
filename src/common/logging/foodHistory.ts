import { useMemo } from 'react'
import { type Known, known, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { getFormattedDate, translate } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { type FoodLog, readFoodLogs, sortIntoFoods } from '@/model/logs'

const NONE: readonly FoodLog[] = []

/** Answers the logs of a food, newest first. */
export type LogsOf = (food: Pick<PickedFood, 'id'>) => readonly FoodLog[]

/**
 * Everything that the active baby ate, by food: a list asks once for all its tiles, a page for its food. What the cache
 * holds is not asked for anew.
 */
export function useFoodHistory(): Known<LogsOf> {
  const answer = useGetLogsForBabyQuery(useAppSelector(selectActiveBabyId))
  const foods = answer.currentData?.foods
  const logsOf = useMemo(() => {
    if (!foods) return undefined
    const logs = sortIntoFoods(readFoodLogs(foods))
    return ({ id }: Pick<PickedFood, 'id'>) => logs.get(id) ?? NONE
  }, [foods])
  return known({ ...answer, currentData: logsOf })
}

/** How often a food was tried, and on which day last: "3x Tried", "Last tried: Mar 5, 2025". */
export function triedTexts(logs: readonly FoodLog[]): { tried: string; lastTried?: string } {
  if (logs.length === 0) return { tried: translate('common.notTried') }
  const lastDay =
    logs
      .map(({ calendarKey }) => calendarKey)
      .sort()
      .at(-1) ?? ''
  return {
    tried: `${logs.length}x ${translate('common.tried')}`,
    lastTried: `${translate('common.lastTried')}: ${getFormattedDate(lastDay)}`,
  }
}
