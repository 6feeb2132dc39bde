/*
 * Lets the parent write one or more notes for a day and save them together. The texts live in the
 * log of `noteWizard`: each field dispatches its changes and the page draws what comes back.
 * Saving goes through `check`, which hands over to `useWizardSave` once nothing is lacking.
 */
import NotebookText from 'lucide-react-native/icons/notebook-text'
import { useBabyInFront } from '@/common/babies'
import { AddRow } from '@/common/logging/AddRow'
import { DatePill } from '@/common/logging/DatePill'
import { trackPostHog } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { alert } from '@/platform'
import { addTrackerNote, noteWizard, removeTrackerNote, setTrackerNoteSelectedDate, updateTrackerNote } from './noteLog'
import { NoteField, SectionTitle } from './rows'
import { useWizardSave } from './useWizardSave'
import { WizardPage } from './WizardPage'

/** Notes that belong to a day and to no food. */
export function TrackerAddNoteScreenV3() {
  const dispatch = useAppDispatch()
  const { notes, calendarKey, babyId } = useAppSelector(noteWizard.of)
  useBabyInFront(babyId)

  // Used for checking and counting; the fields on the page still come from `notes`. Of 'slept
  // well', '  ' and '' one counts as written.
  const written = notes.filter(({ text }) => text.trim())
  const { isSaving, failure, save } = useWizardSave(noteWizard)
  // Stops at the first thing that is lacking, so the parent sees one alert at a time.
  const check = () => {
    if (!babyId) return alert({ title: 'Error', message: 'No active baby selected' })
    if (!calendarKey) return alert({ title: 'Error', message: 'Please select a date' })
    if (written.length === 0) return alert({ title: 'Error', message: 'Please add at least one note' })
    trackPostHog('tracker_notes_added', { notesCount: written.length })
    void save()
  }

  // The first field gets no `onRemove`, so the page can't be emptied of fields. The id as key
  // keeps each field with its own text when one above it is removed.
  return (
    <WizardPage isSaving={isSaving} failure={failure} onSave={check}>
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
