import { nanoid } from '@reduxjs/toolkit'
import { pickReactionsForSheet, type ReactionRequest } from '@/common/reactions'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate } from '@/i18n'
import { getCalendarKey, getTsFromCalendarKey } from '@/model/days'
import { CustomToast } from '@/ui'
import { leaveInOutbox, type sendFromOutbox } from './outbox'

type Reported = { calendarKey: string; ts: number; reactions: string[] }

type Typed = Parameters<typeof sendFromOutbox>[2]

interface ReactionReport {
  source: 'food' | 'meal'
  title: string
  /** For analytics. */
  allergen: string | readonly string[]
  asked: ReactionRequest
  /** With `sendFromOutbox`. */
  send: (log: Reported, typed: Typed) => PromiseLike<{ error?: unknown }>
  openLogs: () => void
  /** For a parent who comes back without having chosen anything. */
  onGiveUp: () => void
}

/** Logs a food or a meal for today with how the baby reacted. */
export async function reportReaction(report: ReactionReport) {
  const { source, title, allergen, asked, send, openLogs, onGiveUp } = report
  const typed = { form: `reaction ${nanoid()}`, title, allergens: asked.allergens }
  trackPostHog(POSTHOG_EVENTS.babyReactionFlowStarted, { source, allergen })
  let moment: Pick<Reported, 'calendarKey' | 'ts'> | undefined
  const reactions = await pickReactionsForSheet({
    ...asked,
    async save(chosen) {
      const calendarKey = getCalendarKey()
      // Another try is the same log: what the service has taken after all is found by its moment.
      moment ??= { calendarKey, ts: getTsFromCalendarKey(calendarKey) }
      const { error } = await send({ ...moment, reactions: chosen }, typed)
      return !error
    },
  })
  // Without a moment nothing was logged: the parent has given up, or reported the allergen and ticked no symptom.
  if (!reactions && !moment) return onGiveUp()
  if (!reactions || !moment) return leaveInOutbox(typed.form)
  const words = (key: 'successToast' | 'successToastAction') =>
    translate(`tastara.recipeDetailsScreen.allergenReactionBottomSheet.${key}`)
  const action = { text: words('successToastAction'), onPress: openLogs }
  // The question about the reaction comes first.
  CustomToast.show({ message: words('successToast'), action, isBelowSheets: true })
}
