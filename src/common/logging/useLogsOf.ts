import { type Known, known, useGetAllRecipeLogsQuery, useGetLogsForBabyQuery } from '@/core/rest'
import { readFoodLogs, readMealLogs } from '@/model/logs'
import type { Logged } from './changeLogs'
import type { LoggedSubject } from './subject'

/** Asked for again whenever a sheet opens: the other parent may have logged since. */
const anew = { refetchOnMountOrArgChange: true }

/** All logs of a food or a meal, newest first. */
export function useLogsOf(babyId: string, { trackerType, id, customTitle }: LoggedSubject): Known<readonly Logged[]> {
  const foods = known(useGetLogsForBabyQuery(babyId, { ...anew, skip: trackerType !== 'Food' }))
  const meals = known(useGetAllRecipeLogsQuery(babyId, { ...anew, skip: trackerType !== 'Meal' }))
  if (trackerType === 'Meal') {
    if (meals.state !== 'known') return meals
    return { state: 'known', data: readMealLogs(meals.data.recipes).filter(({ recipeId }) => recipeId === id) }
  }
  if (foods.state !== 'known') return foods
  const logs = readFoodLogs(foods.data.foods).filter(
    (log) =>
      log.foodId === id &&
      (customTitle === undefined || log.customTitle === undefined || log.customTitle === customTitle),
  )
  return { state: 'known', data: logs }
}
