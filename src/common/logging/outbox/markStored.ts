import { store } from '@/core/store'
import { itemsOf } from './items'
import { logStored, logsRemoved, type OutboxLog } from './slice'

/** Logs that were asked for when the answer was there know of it; `saved` holds that moment, and by now it is a little later. */
const answeredAt = (babyId: string): number => store.getState().openReactions.saved[babyId]?.at ?? Date.now()

/**
 * The service has the log. Of it only the reactions stay here, and count until logs that were asked for later have been
 * looked through; nothing once its parent has signed out.
 */
export function markStored(kept: OutboxLog, storedAt = answeredAt(kept.args.babyId)): void {
  const isCounted =
    kept.owner === store.getState().user.id && itemsOf(kept).some(({ reactions = [] }) => reactions.length > 0)
  store.dispatch(isCounted ? logStored({ id: kept.id, storedAt }) : logsRemoved([kept.id]))
}
