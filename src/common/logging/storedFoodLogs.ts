import { forceRefetch, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import type { TrackedFood } from '@/model/logs'

/**
 * The food logs as the service has them now. Neither a refusal, after which the device still knows the last ones, nor an
 * answer without a list says that nothing was logged.
 */
export async function storedFoodLogs(babyId: string): Promise<{ foods?: TrackedFood[]; error?: unknown }> {
  const { data, error } = await store.dispatch(trackerApi.endpoints.getLogsForBaby.initiate(babyId, forceRefetch))
  if (error || !data || data.isSilent) return { error: error ?? 'The answer has no list of logs' }
  return { foods: data.foods }
}
