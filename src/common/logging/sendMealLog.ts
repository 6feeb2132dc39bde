import { askNow, isLost, recipesApi } from '@/core/rest'
import { store } from '@/core/store'

/** As long a parent may take to press again; the same meal later than that is another meal. */
export const SAME_MEAL_MS = 5 * 60_000

const firstTries = new Map<string, { at: number; earlierLogIds: readonly string[] }>()

async function earlierLogs(babyId: string): Promise<readonly string[] | undefined> {
  const { data } = await store.dispatch(askNow(recipesApi.endpoints.getAllRecipeLogs, babyId))
  return data?.recipes.flatMap(({ logs }) => logs.map(({ id }) => id))
}

/**
 * For meals that the service gives their moment itself: what a lost answer has left there is told from earlier logs by
 * the ids there were before the first try. Answers the foods that were logged, or nothing when the meal wasn't.
 */
export async function sendMealLog<Foods>(
  babyId: string,
  recipeId: string,
  send: (earlierLogIds: readonly string[]) => Promise<{ data?: Foods; error?: unknown }>,
): Promise<Foods | undefined> {
  const name = `${babyId}/${recipeId}`
  const last = firstTries.get(name)
  const isAgain = last !== undefined && Date.now() - last.at < SAME_MEAL_MS
  const earlierLogIds = isAgain ? last.earlierLogIds : await earlierLogs(babyId)
  if (!earlierLogIds) return undefined
  if (!isAgain) firstTries.set(name, { at: Date.now(), earlierLogIds })
  const { data, error } = await send(earlierLogIds)
  if (!isLost(error)) firstTries.delete(name)
  return data
}
