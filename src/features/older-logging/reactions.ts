import { pickOlderReactions } from '@/common/reactions'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import type { FilledForm } from './useLogForm'

/** Closing the picker without an answer leaves everything as it was. */
export async function changeReactions({ values, change, isCorrection }: FilledForm): Promise<void> {
  const reactions = await pickOlderReactions(values.reactions)
  if (!reactions) return
  if (!isCorrection) trackMixpanel(MIXPANEL_EVENTS.ConfirmReaction)
  change({ reactions })
}
