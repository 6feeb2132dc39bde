import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { QuestionSheet } from '@/common/path'
import { translate } from '@/i18n'
import { alert } from '@/platform'
import { AeroTextField, aeroTheme, useSheetOf } from '@/ui'
import { type TrackerNoteItem, textOf } from '../day/notes'
import { DeleteButton } from './deleting'
import { useWrite } from './useWrite'
import { saveNote } from './writes'

interface EditNoteProps {
  note: TrackerNoteItem | undefined
  onClose: () => void
}

/** A note of a day, a food or a meal. */
export function EditNote({ note, onClose }: EditNoteProps) {
  const [text, setText] = useState('')
  const { sheet } = useSheetOf(note)
  const { running, hasFailed, run, forget } = useWrite()
  useEffect(() => {
    if (note) setText(textOf(note))
  }, [note])

  const save = async (name: 'save' | 'delete', next: string) => {
    if (note && (await run(name, () => saveNote(note, next)))) onClose()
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
          onPress: () => void save('delete', ''),
        },
      ],
    })

  return (
    <QuestionSheet
      sheet={sheet}
      title={translate('tastara.tracker.editNote.title')}
      answer={translate('tastara.tracker.editNote.saveButton')}
      onAnswer={() => void save('save', text)}
      isDisabled={!text.trim() || running === 'delete'}
      isBusy={running === 'save'}
      failure={hasFailed && translate('error.errorEditingNote')}
      otherAction={
        <DeleteButton
          text={translate('tastara.tracker.editNote.deleteButton')}
          isDeleting={running === 'delete'}
          disabled={Boolean(running)}
          onPress={askToDelete}
        />
      }
      onDismiss={() => {
        forget()
        onClose()
      }}
    >
      <AeroTextField
        label={translate('tastara.tracker.editNote.description')}
        placeholder={translate('tastara.tracker.editNote.placeholder')}
        value={text}
        onChangeText={setText}
        editable={!running}
        multiline
        autoCorrect={false}
        autoComplete="off"
        submitBehavior="blurAndSubmit"
        returnKeyType="done"
        style={styles.field}
      />
    </QuestionSheet>
  )
}

const styles = StyleSheet.create({
  field: {
    ...aeroTheme.text.regular.base,
    flex: 1,
    minHeight: 96,
    maxHeight: 200,
    padding: 12,
    textAlignVertical: 'top',
    color: aeroTheme.colors.brandPrimary,
    outlineWidth: 0,
  },
})
