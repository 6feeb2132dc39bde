import { useEffect, useState } from 'react'
import { QuestionSheet } from '@/common/path'
import { selectActiveBabyId, store } from '@/core/store'
import { translate } from '@/i18n'
import { useBusy, useSheetOf } from '@/ui'
import { changeFoodLog, changeMealLog, type LogChanges, type Logged } from './changeLogs'
import { LogFields } from './LogFields'
import { noteOf } from './LogRow'

interface EditLogBottomSheetProps {
  /** The same one as long as it is being edited. */
  log: Logged | undefined
  trackerType: 'Food' | 'Meal'
  /** The sheet has given way to the reaction picker. */
  isPicking: boolean
  /** Left out where nothing can cause a reaction. Answers the new list, or nothing when it stays. */
  onPickReactions?: (reactions: string[]) => Promise<string[] | undefined>
  onPickingChange: (isPicking: boolean) => void
  onSaved: () => void
  onClose: () => void
}

/** Corrects a log: its day, the reactions and the note. */
export function EditLogBottomSheet(props: EditLogBottomSheetProps) {
  const { log, trackerType, isPicking, onPickReactions, onPickingChange, onSaved, onClose } = props
  const { sheet } = useSheetOf(isPicking ? undefined : log)
  const [changes, setChanges] = useState<LogChanges>({})
  const [hasFailed, setHasFailed] = useState(false)
  useEffect(() => {
    if (!log) return
    setChanges({})
    setHasFailed(false)
  }, [log])

  const reactions = changes.reactions ?? log?.reactions ?? []
  const change = (next: LogChanges) => setChanges((before) => ({ ...before, ...next }))

  const [isSaving, save] = useBusy(async () => {
    if (!log) return
    setHasFailed(false)
    const edited = { ...changes, ...(changes.note !== undefined && { note: changes.note.trim() }) }
    // Nothing is sent for a log that the other parent has deleted: what was typed is not saved then.
    const { error } = await ('foodId' in log ? changeFoodLog : changeMealLog)(
      selectActiveBabyId(store.getState()),
      log.id,
      edited,
    )
    if (!error) return onSaved()
    setHasFailed(true)
    sheet.current?.present()
  })

  const pick = async () => {
    const picked = await onPickReactions?.(reactions)
    if (picked) change({ reactions: picked })
    onPickingChange(false)
  }

  return (
    <QuestionSheet
      sheet={sheet}
      title={translate('tastara.recipeDetailsScreen.mealLogs.editLog.title')}
      answer={translate('tastara.recipeDetailsScreen.mealLogs.editLog.save')}
      onAnswer={save}
      isBusy={isSaving}
      failure={hasFailed && translate('tastara.recipeDetailsScreen.mealLogs.editLog.saveError', { trackerType })}
      onDismiss={() => {
        if (isPicking) void pick()
        else if (!isSaving) onClose()
      }}
    >
      <LogFields
        calendarKey={changes.calendarKey ?? log?.calendarKey ?? null}
        onDay={(calendarKey) => change({ calendarKey })}
        reactions={reactions}
        onReactions={(left) => change({ reactions: left })}
        onAddReactions={onPickReactions && (() => onPickingChange(true))}
        note={changes.note ?? (log ? noteOf(log) : '')}
        onNote={(note) => change({ note })}
        isSaving={isSaving}
      />
    </QuestionSheet>
  )
}
