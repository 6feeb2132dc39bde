import { forceRefetch, orvantaApi } from '@/core/rest'
import { store } from '@/core/store'

const { getCurrentOrvantaItem } = orvantaApi.endpoints

/** The chapter as the service has it by now: an answer that is still under way may have been asked for earlier. */
export async function readChapter(babyId: string) {
  await store.dispatch(orvantaApi.util.getRunningQueryThunk('getCurrentOrvantaItem', { babyId }))
  return store.dispatch(getCurrentOrvantaItem.initiate({ babyId }, forceRefetch))
}
