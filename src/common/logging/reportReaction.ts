import { pickReactionsForSheet, type ReactionRequest } from '@/common/reactions'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate } from '@/i18n'
import { getCalendarKey, getTsFromCalendarKey } from '@/model/days'
import type { useAeroToast } from '@/ui'

type Reported = { calendarKey: string; ts: number; reactions: string[] }

interface ReactionReport {
  source: 'food' | 'meal'
  /** For analytics. */
  allergen: string | readonly string[]
  asked: ReactionRequest
  send: (log: Reported) => PromiseLike<{ error?: unknown }>
  openLogs: () => void
  /** For a parent who comes back without a choice. */
  onGiveUp: () => void
}

/** Logs a food or a meal for today with how the baby reacted. */
export async function reportReaction(
  { source, allergen, asked, send, openLogs, onGiveUp }: ReactionReport,
  showToast: ReturnType<typeof useAeroToast>['showToast'],
) {
  const words = (key: 'successToast' | 'successToastAction') =>
    translate(`tastara.recipeDetailsScreen.allergenReactionBottomSheet.${key}`)

  async function save(log: Reported) {
    const { error } = await send(log)
    // The same log again: what the service has taken after all is found by its moment.
    if (error) showToast(translate('common.tryLater'), 'error', 3000, translate('common.askAgain'), () => save(log))
    else showToast(words('successToast'), 'success', 3000, words('successToastAction'), openLogs)
  }

  trackPostHog(POSTHOG_EVENTS.babyReactionFlowStarted, { source, allergen })
  const reactions = await pickReactionsForSheet(asked)
  if (!reactions) return onGiveUp()
  const calendarKey = getCalendarKey()
  await save({ calendarKey, ts: getTsFromCalendarKey(calendarKey), reactions })
}
