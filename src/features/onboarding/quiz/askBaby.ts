import { babiesApi, forceRefetch } from '@/core/rest'
import { store } from '@/core/store'
import type { BabyRecord } from '@/model/babies'

/** The baby's record as the service has it now. One that is on its way already may be older than the last answer. */
export async function askBaby(babyId: string): Promise<BabyRecord> {
  const { getBaby } = babiesApi.endpoints
  const ask = () => store.dispatch(getBaby.initiate(babyId, forceRefetch)).unwrap()
  const isOnItsWay = getBaby.select(babyId)(store.getState()).status === 'pending'
  if (isOnItsWay) await ask().catch(() => undefined)
  return ask()
}
