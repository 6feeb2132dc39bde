import { askNow, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import type { TrackedFood } from '@/model/logs'

/**
 * The food logs as the service has them now. An answer without a list doesn't say that nothing was logged.
 */
export async function storedFoodLogs(babyId: string): Promise<{ foods?: TrackedFood[]; error?: unknown }> {
  const { data, error } = await store.dispatch(askNow(trackerApi.endpoints.getLogsForBaby, babyId))
  if (!data || data.isSilent) return { error: error ?? 'The answer has no list of logs' }
  return { foods: data.foods }
}
