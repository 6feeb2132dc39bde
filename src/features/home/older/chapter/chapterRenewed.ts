import { orvantaApi } from '@/core/rest'
import { store } from '@/core/store'

const PATIENCE = 1000

/**
 * After a write that puts another card in the place of the one on show: whatever covers it stays until the new one is
 * there, but not for long.
 */
export const chapterRenewed = (babyId: string): Promise<unknown> =>
  Promise.race([
    store.dispatch(orvantaApi.util.getRunningQueryThunk('getCurrentOrvantaItem', { babyId })),
    new Promise((resolve) => setTimeout(resolve, PATIENCE)),
  ])
