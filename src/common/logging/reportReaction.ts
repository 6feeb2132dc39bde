import { pickReactionsForSheet, type ReactionRequest } from '@/common/reactions'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate } from '@/i18n'
import { getCalendarKey, getTsFromCalendarKey } from '@/model/days'
import { CustomToast } from '@/ui'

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
export async function reportReaction({ source, allergen, asked, send, openLogs, onGiveUp }: ReactionReport) {
  const words = (key: 'successToast' | 'successToastAction') =>
    translate(`tastara.recipeDetailsScreen.allergenReactionBottomSheet.${key}`)

  async function save(log: Reported) {
    const { error } = await send(log)
    // The same log again: what the service has taken after all is found by its moment.
    if (error) {
      const action = { text: translate('common.askAgain'), onPress: () => save(log) }
      CustomToast.show({ type: 'error', message: translate('common.tryLater'), action })
    } else {
      const action = { text: words('successToastAction'), onPress: openLogs }
      CustomToast.show({ message: words('successToast'), action })
    }
  }

  trackPostHog(POSTHOG_EVENTS.babyReactionFlowStarted, { source, allergen })
  const reactions = await pickReactionsForSheet(asked)
  if (!reactions) return onGiveUp()
  const calendarKey = getCalendarKey()
  await save({ calendarKey, ts: getTsFromCalendarKey(calendarKey), reactions })
}
