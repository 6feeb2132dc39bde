/*
 * Shows one note in a bottom sheet and lets the parent edit or delete it. A single draft state
 * switches between reading and editing, and with it the content, the buttons and what the back
 * action does. Saving and deleting both go through write, which stores the text by way of
 * useOpenSheet and speaks up if that is refused. Deleting is the same write with an empty text,
 * after a question.
 */
import Pencil from 'lucide-react-native/icons/pencil'
import Trash from 'lucide-react-native/icons/trash-2'
import X from 'lucide-react-native/icons/x'
import { type ComponentType, useEffect, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { alert, onBack } from '@/platform'
import {
  AeroTextField,
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  endsOnReturn,
  MoreBelow,
  SheetActions,
  SheetScrollArea,
  Text,
  useOpenSheet,
  useSheetRoom,
} from '@/ui'
import { saveNote } from '../../editing/writes'
import { noteDayFirst } from './noteDays'
import type { ShownNote } from './useShownNotes'

/** One note in full, to correct or delete. It is opened with `openSheet`. */
export function NoteDetailBottomSheet({ babyId, note }: { babyId: string; note: ShownNote }) {
  // The lead is the part of the stored text that is not shown for editing. It has to be put back
  // in front when the draft is saved: with the lead "a: " and the draft "b", "a: b" is stored.
  const { item, title, text: words, lead } = note
  // Undefined means reading. An empty string is still editing, so clearing the field does not
  // throw the parent out of it.
  const [draft, setDraft] = useState<string>()
  const isEditing = draft !== undefined
  // Kept apart from isSaving so that the spinner appears on the delete button and the sheet can be
  // held during a deletion.
  const [isDeleting, setIsDeleting] = useState(false)
  // With little room the head is left out and the spacing shrinks, which leaves more of the height
  // to the text and the buttons.
  const { isLow } = useSheetRoom()
  const { name, isSaving, sheet, save } = useOpenSheet(translate('error.errorEditingNote'))
  useLanguage()

  // Drops the draft without storing it; the next edit starts from the note's words again.
  const stopEditing = () => setDraft(undefined)
  // Set after the sheet's own, it hears of the key first.
  useEffect(() => (isEditing ? onBack(() => setDraft(undefined)) : undefined), [isEditing])

  // Used for both changes, with the message to show on refusal. A draft of only spaces becomes an
  // empty string before it gets here, so the lead is not stored alone.
  const write = async (text: string, refusal: TranslationKey) => {
    const isStored = await save(() => saveNote(babyId, item, text, name))
    // The alert is for a sheet that is still open. Once it is closing or gone, this function stays
    // silent.
    if (!isStored && sheet.sheet.current?.phase() === 'open') alert({ title: translate(refusal) })
  }
  const remove = async () => {
    // Set before the write and cleared after it, whether or not the note was stored, so after a
    // refusal the sheet can be closed again.
    setIsDeleting(true)
    await write('', 'error.errorDeletingNote')
    setIsDeleting(false)
  }
  // Nothing is written until the parent confirms. The handler does not wait for remove, which
  // reports a refusal by itself.
  const askToDelete = () =>
    alert({
      title: translate('tracker.deleteEntryTitle'),
      message: translate('tracker.deleteEntryDesc'),
      buttons: [
        { text: translate('common.cancel'), style: 'cancel' },
        { text: translate('common.confirm'), onPress: () => void remove() },
      ],
    })

  // During editing the sheet does not close on back, so that back ends the editing first and a
  // second one closes the sheet. Escape in the field ends the editing too.
  return (
    <BottomSheetModal
      ref={sheet.sheet}
      accessibilityLabel={title}
      isHeld={isDeleting}
      closesOnBack={!isEditing}
      onDismiss={sheet.onDismiss}
    >
      <BottomSheetView style={[styles.sheet, isLow && styles.lowSheet]}>
        {!isLow && (
          <View style={styles.head}>
            <Text text={noteDayFirst(item.log.calendarKey)} style={styles.strong} />
            <Text
              text={item.type === 'individual' ? translate('tracker.note') : title}
              style={[styles.strong, styles.title]}
            />
          </View>
        )}
        {isEditing ? (
          <AeroTextField
            aria-label={translate('tracker.note')}
            autoFocus
            {...endsOnReturn}
            editable={!isSaving}
            value={draft}
            onChangeText={setDraft}
            onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && stopEditing()}
            style={styles.field}
          />
        ) : (
          <SheetScrollArea style={styles.area} contentContainerStyle={styles.end}>
            <Text text={words} style={styles.words} />
          </SheetScrollArea>
        )}
        <SheetActions>
          {isEditing ? (
            <>
              <Action
                Icon={Pencil}
                tx="common.save"
                isBusy={isSaving}
                disabled={isSaving}
                onPress={() => write(draft.trim() && lead + draft, 'error.errorEditingNote')}
              />
              <Action Icon={X} tx="common.cancel" disabled={isSaving} onPress={stopEditing} />
            </>
          ) : (
            <>
              <MoreBelow />
              <Action Icon={Pencil} tx="tracker.editNote" disabled={isSaving} onPress={() => setDraft(words)} />
              <Action
                Icon={Trash}
                tx="tracker.deleteNote"
                isBusy={isDeleting}
                disabled={isSaving}
                onPress={askToDelete}
              />
            </>
          )}
        </SheetActions>
      </BottomSheetView>
    </BottomSheetModal>
  )
}

interface ActionProps {
  Icon: ComponentType<{ size: number; color: string }>
  tx: TranslationKey
  /**
   * Separate from disabled: while a note is being deleted the edit button can be disabled too, but
   * just the delete button spins.
   */
  isBusy?: boolean
  disabled: boolean
  onPress: () => void
}

/**
 * The spinner has the same size as the icon it replaces, so the label does not move.
 */
const Action = ({ Icon, tx, isBusy = false, disabled, onPress }: ActionProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isBusy}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    {isBusy ? (
      <ActivityIndicator size={18} color={colors.brandPrimary} />
    ) : (
      <Icon size={18} color={colors.brandPrimary} />
    )}
    <Text tx={tx} style={styles.label} />
  </Pressable>
)

const { colors, text } = aeroTheme

/**
 * The low style comes after the normal one in the array and overrides it: the gap goes from 16 to
 * 8 and the top padding from 32 to 16, while the side padding stays.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 20, paddingTop: 32 },
  lowSheet: { gap: 8, paddingTop: 16 },
  head: {
    flexDirection: 'row',
    gap: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderPrimary,
  },
  strong: { ...text.bold.base, color: colors.brandPrimary },
  title: { flex: 1, textAlign: 'right' },
  area: { flexShrink: 1 },
  // Where the text fades while there is more of it.
  end: { paddingBottom: 16 },
  words: { ...text.regular.base, color: colors.brandPrimary },
  field: {
    minHeight: 96,
    maxHeight: 240,
    paddingBottom: 12,
    textAlignVertical: 'top',
  },
  action: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.base, color: colors.brandPrimary },
})
