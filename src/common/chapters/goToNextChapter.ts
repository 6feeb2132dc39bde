import { askNow, orvantaApi } from '@/core/rest'
import { store } from '@/core/store'

const { getCurrentOrvantaItem, startNextChapter } = orvantaApi.endpoints

/**
 * Leaves a chapter for the next one. Another parent may have done so meanwhile: then the baby is where it should be, and
 * one more step would skip a chapter, to which no way leads back. False when it can't be known or is refused.
 */
export async function goToNextChapter(babyId: string, chapterId: string): Promise<boolean> {
  const { data, error } = await store.dispatch(askNow(getCurrentOrvantaItem, { babyId }))
  if (error) return false
  if (data?.sys.id !== chapterId) return true
  const written = await store.dispatch(startNextChapter.initiate({ babyId, chapterId }))
  return !written.error
}
