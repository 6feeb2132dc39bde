/*
 * Hands a text to the phone's share sheet and reduces its answer to two outcomes.
 */
import { Share } from 'react-native'
import type { ShareOutcome, ShareRequest } from './types'

/** Rejects when the platform refuses to share. */
export async function share({ title, message, url }: ShareRequest): Promise<ShareOutcome> {
  // The address becomes the message's last line, because Android's sheet takes no separate `url`.
  const { action } = await Share.share({ title, message: url ? `${message}\n${url}` : message })
  return action === Share.dismissedAction ? 'dismissed' : 'shared'
}
