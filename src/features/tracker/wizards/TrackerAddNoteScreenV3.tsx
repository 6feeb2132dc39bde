import NotebookText from 'lucide-react-native/icons/notebook-text'
import { AddRow } from '@/common/logging/AddRow'
import { DatePill } from '@/common/logging/DatePill'
import { openTracker } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { useLogNoteMutation } from '@/core/rest'
import { selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { alert } from '@/platform'
import { useBusy } from '@/ui'
import { momentOf } from './day'
import {
  addTrackerNote,
  removeTrackerNote,
  resetTrackerNoteLog,
  setTrackerNoteSavingTs,
  setTrackerNoteSelectedDate,
  updateTrackerNote,
} from './noteLog'
import { NoteField, SectionTitle } from './rows'
import { WizardPage } from './WizardPage'

/** Notes that belong to a day and to no food. */
export function TrackerAddNoteScreenV3() {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const { notes, calendarKey } = useAppSelector(({ trackerNoteLog }) => trackerNoteLog)
  const [logNote] = useLogNoteMutation()

  const [isSaving, save] = useBusy(async () => {
    const written = notes.filter(({ text }) => text.trim())
    if (!babyId) return alert({ title: 'Error', message: 'No active baby selected' })
    if (!calendarKey) return alert({ title: 'Error', message: 'Please select a date' })
    if (written.length === 0) return alert({ title: 'Error', message: 'Please add at least one note' })

    trackPostHog('tracker_notes_added', { notesCount: written.length })
    const moment = momentOf(store.getState().trackerNoteLog)
    dispatch(setTrackerNoteSavingTs(moment.ts))
    // One after another: the service keeps them in the order in which they arrive.
    for (const { id, text } of written) {
      const { error } = await logNote({ babyId, notes: text, ...moment })
      if (error) return alert({ title: 'Error', message: 'Failed to log notes. Please try again.' })
      // What is stored leaves the list, so that another try sends only the rest.
      dispatch(removeTrackerNote(id))
    }
    dispatch(resetTrackerNoteLog())
    openTracker()
  })

  return (
    <WizardPage isSaving={isSaving} onSave={save}>
      <DatePill calendarKey={calendarKey} onChange={(day) => dispatch(setTrackerNoteSelectedDate(day))} />
      <SectionTitle Icon={NotebookText} tx="tastara.tracker.notes" />
      {notes.map(({ id, text }, position) => (
        <NoteField
          key={id}
          text={text}
          onChange={(next) => dispatch(updateTrackerNote({ id, text: next }))}
          onRemove={position > 0 ? () => dispatch(removeTrackerNote(id)) : undefined}
        />
      ))}
      <AddRow tx="tastara.tracker.addNote" onPress={() => dispatch(addTrackerNote())} />
    </WizardPage>
  )
}
