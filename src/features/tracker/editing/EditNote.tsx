/*
 * Lets a parent rewrite or delete the text of one note in a sheet. Both buttons end in `write`,
 * where an empty text stands for deletion, and `saveNote` makes the same distinction. `isSaving`
 * and `isDeletion` together tell which button shows that it is busy, while the field and both
 * buttons are locked.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { alert } from '@/platform'
import { AeroTextField, aeroTheme, endsOnReturn, QuestionSheet, Text, useOpenSheet } from '@/ui'
import { type TrackerNoteItem, textOf } from '../day/notes'
import { DeleteButton } from './deleting'
import { saveNote } from './writes'

interface EditNoteProps {
  babyId: string
  note: TrackerNoteItem
}

/** A note of a day, a food or a meal. */
export function EditNote({ babyId, note }: EditNoteProps) {
  // Read once, when the sheet is first rendered; a later change of `note` doesn't overwrite what
  // is being typed.
  const [text, setText] = useState(() => textOf(note))
  const [isDeletion, setIsDeletion] = useState(false)
  // `name` goes along with each write as the form under which the typed text is kept, so a
  // deletion can drop it.
  const { name, sheet, isSaving, save } = useOpenSheet(translate('error.errorEditingNote'))
  useLanguage()

  // Sets the flag before saving starts, so the right button turns busy: 'Cold' marks a save, '' a
  // deletion.
  const write = (next: string) => {
    setIsDeletion(!next)
    return save(() => saveNote(babyId, note, next, name))
  }
  const askToDelete = () =>
    alert({
      title: translate('tastara.tracker.editNote.deleteConfirmTitle'),
      message: translate('tastara.tracker.editNote.deleteConfirmMessage'),
      buttons: [
        { text: translate('tastara.tracker.editNote.cancelButton'), style: 'cancel' },
        {
          text: translate('tastara.tracker.editNote.deleteButton'),
          style: 'destructive',
          onPress: () => void write(''),
        },
      ],
    })

  // A text of spaces alone can't be saved, so only the confirmed deletion reaches `write` with an
  // empty text. The text itself is passed on untrimmed.
  return (
    <QuestionSheet
      {...sheet}
      enablePanDownToClose={!isSaving}
      title={translate('tastara.tracker.editNote.title')}
      titleStyle={type.regular.lg}
      answer={translate('tastara.tracker.editNote.saveButton')}
      onAnswer={() => write(text)}
      isDisabled={!text.trim() || (isSaving && isDeletion)}
      isBusy={isSaving && !isDeletion}
      otherAction={
        <DeleteButton
          text={translate('tastara.tracker.editNote.deleteButton')}
          isDeleting={isSaving && isDeletion}
          disabled={isSaving}
          onPress={askToDelete}
        />
      }
    >
      <Text tx="tastara.tracker.editNote.description" style={styles.label} />
      <AeroTextField
        aria-label={translate('tastara.tracker.editNote.description')}
        placeholder={translate('tastara.tracker.editNote.placeholder')}
        value={text}
        onChangeText={setText}
        editable={!isSaving}
        {...endsOnReturn}
        autoCorrect={false}
        autoComplete="off"
        style={styles.field}
      />
    </QuestionSheet>
  )
}

/**
 * Renamed to `type` because `text` is the note's text inside the component.
 */
const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  label: { ...type.semibold.base, marginBottom: 4, color: colors.brandPrimary },
  field: {
    minHeight: 96,
    maxHeight: 200,
    paddingBottom: 12,
    textAlignVertical: 'top',
  },
})
