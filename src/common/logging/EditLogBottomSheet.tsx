/*
 * Edits a food or meal log that exists already. Only the fields that the parent touches are
 * collected in `changes`, and the form shows each of them over the value in `log`. Saving sends
 * the log as it was seen together with those changes through the outbox, and `onSaved` follows
 * only when that has worked.
 */
import { useState } from 'react'
import { forBaby } from '@/common/babies'
import { pickReactionsForSheet } from '@/common/reactions'
import { translate, useLanguage } from '@/i18n'
import { allergensToReport } from '@/model/allergens'
import { QuestionSheet, useOpenSheet } from '@/ui'
import { whetherSaved } from '../whetherSaved'
import type { LogChanges, Logged } from './changeLogs'
import { LogFields } from './LogFields'
import { noteOf } from './LogRow'
import { sendFromOutbox } from './outbox'
import { canCauseReaction, type LoggedSubject } from './subject'

interface EditLogBottomSheetProps {
  babyId: string
  subject: LoggedSubject
  log: Logged
  onSaved: () => void
}

/** Corrects a log: its day, the reactions and the note. */
export function EditLogBottomSheet({ babyId, subject, log, onSaved }: EditLogBottomSheetProps) {
  const { trackerType, foods } = subject
  // A missing field means untouched. The form falls back with `??`, so a note cleared to an empty
  // string stays empty and the old note doesn't come back.
  const [changes, setChanges] = useState<LogChanges>({})
  const { name, sheet, isSaving, save, giveWay } = useOpenSheet(
    translate('tastara.recipeDetailsScreen.mealLogs.editLog.saveError', { trackerType }),
    (open) => forBaby(babyId, open),
  )
  useLanguage()
  const reactions = changes.reactions ?? log.reactions
  // Merges into the latest state, so two changes made before the next render are both kept.
  const change = (next: LogChanges) => setChanges((before) => ({ ...before, ...next }))

  const store = async () => {
    // The note is trimmed only if it was touched: '  ok ' is sent as 'ok', while an untouched note
    // stays out of the changes altogether.
    const edited = { ...changes, ...(changes.note !== undefined && { note: changes.note.trim() }) }
    const isStored = await save(async () => {
      // Only food logs have a `foodId`, and its presence decides below which kind of change is
      // sent.
      const typed = { form: name, title: subject.title }
      const answer = await ('foodId' in log
        ? sendFromOutbox('changeFoodLog', { babyId, seen: log, changes: edited }, typed)
        : sendFromOutbox('changeMealLog', { babyId, seen: log, changes: edited }, typed))
      // Becomes the outcome of `save`, and so decides whether `onSaved` runs.
      return whetherSaved(answer)
    })
    if (isStored) onSaved()
  }
  // No answer from the picker leaves the reactions alone, while an empty list is an answer and
  // clears them. The set removes repeats: two foods that both report the same allergen pass it on
  // once.
  const pick = async () => {
    const picked = await pickReactionsForSheet({
      babyId,
      allergens: [...new Set(foods.flatMap(allergensToReport))],
      reactions,
    })
    if (picked) change({ reactions: picked })
  }
  // What was noted can be corrected, whatever it was noted for.
  const hasReactions = log.reactions.length > 0 || canCauseReaction(subject, foods)

  return (
    <QuestionSheet
      {...sheet}
      title={translate('tastara.recipeDetailsScreen.mealLogs.editLog.title')}
      bodyLimit={400}
      answer={translate('tastara.recipeDetailsScreen.mealLogs.editLog.save')}
      onAnswer={store}
    >
      <LogFields
        calendarKey={changes.calendarKey ?? log.calendarKey}
        onDay={(calendarKey) => change({ calendarKey })}
        reactions={reactions}
        onReactions={(left) => change({ reactions: left })}
        onAddReactions={hasReactions ? () => giveWay(pick) : undefined}
        note={changes.note ?? noteOf(log)}
        onNote={(note) => change({ note })}
        isSaving={isSaving}
      />
    </QuestionSheet>
  )
}
