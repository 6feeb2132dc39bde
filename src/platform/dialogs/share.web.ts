import { nextId, openDialog } from './queue.web'
import type { ShareOutcome, ShareRequest } from './types'

/** Uses the browser's own share sheet where there is one; a desktop browser has none, so the text can be copied or mailed. */
export async function share(request: ShareRequest): Promise<ShareOutcome> {
  if (navigator.share) {
    try {
      await navigator.share({ title: request.title, text: request.message, url: request.url })
      return 'shared'
    } catch (error) {
      if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed'
      throw error
    }
  }
  return new Promise((settle) => openDialog({ kind: 'share', id: nextId(), request, settle }))
}
