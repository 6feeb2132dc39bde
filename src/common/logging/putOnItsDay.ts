import { askNow, inTurn, recipesApi } from '@/core/rest'
import { store } from '@/core/store'
import { getCalendarKey } from '@/model/days'
import { type EatenMeal, readMealLogs } from '@/model/logs'

const { getAllRecipeLogs, updateRecipeLog } = recipesApi.endpoints

/**
 * For a meal that was just logged as eaten now. The service puts it on the day of its own time zone, and to that an evening
 * in California is tomorrow.
 */
export async function putOnItsDay(babyId: string, isIt: (meal: EatenMeal) => boolean): Promise<void> {
  const calendarKey = getCalendarKey()
  await inTurn(async () => {
    const { data } = await store.dispatch(askNow(getAllRecipeLogs, babyId))
    const meal = readMealLogs(data?.recipes ?? []).find(isIt)
    if (!meal || meal.calendarKey === calendarKey) return
    const { id: logId, recipeId, notes, reactions } = meal
    const log = { logId, recipeId, notes, reactions, calendarKey, added: [] }
    await store.dispatch(updateRecipeLog.initiate({ babyId, ...log }))
  })
}
