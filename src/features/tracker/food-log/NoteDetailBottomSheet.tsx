/*
 * Shows one note in full and turns the same sheet into an editor. `draft` is the switch between
 * the two: while it is undefined the words are read, otherwise they are edited. Saving and
 * deleting both go through `write`, and `running` locks the actions and the field until the answer
 * comes. Success ends the editing and closes the sheet.
 */
import Pencil from 'lucide-react-native/icons/pencil'
import Trash from 'lucide-react-native/icons/trash-2'
import X from 'lucide-react-native/icons/x'
import { type ComponentType, useEffect, useRef, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { alert, onBack } from '@/platform'
import { AeroTextField, aeroTheme, BottomSheetModal, BottomSheetScrollView, Text, useSheetOf } from '@/ui'
import { useKeyboard } from '@/ui/frames/useKeyboard'
import { idOf } from '../day/notes'
import { useWrite } from '../editing/useWrite'
import { saveNote } from '../editing/writes'
import { noteDayFirst } from './noteDays'
import type { ShownNote } from './useShownNotes'

interface NoteDetailBottomSheetProps {
  note: ShownNote | undefined
  onClose: () => void
}

/** One note in full, to correct or delete. */
export function NoteDetailBottomSheet({ note, onClose }: NoteDetailBottomSheetProps) {
  const { sheet, shown } = useSheetOf(note)
  const view = useRef<View>(null)
  const keyboard = useKeyboard(view)
  // An empty string is still a draft: a parent who clears the field goes on editing. That is why
  // `isEditing` compares with undefined.
  const [draft, setDraft] = useState<string>()
  const isEditing = draft !== undefined
  // Holds 'save' or 'delete' while that write is under way, and undefined otherwise.
  const { running, run } = useWrite()
  const babyId = useAppSelector(selectActiveBabyId)
  useLanguage()

  const stopEditing = () => setDraft(undefined)
  // Set after the sheet's own, it hears of the key first.
  useEffect(() => (isEditing ? onBack(() => setDraft(undefined)) : undefined), [isEditing])

  // Has to stay below the hooks, which React needs to run in the same order at each render.
  if (!shown) return null
  const write = async (name: 'save' | 'delete', text: string) => {
    // The lead isn't part of the draft and is put back in front of it: with a lead of 'ab ' the
    // draft 'cd' is sent as 'ab cd'. A blank draft is sent as '' without the lead, since a lead
    // alone would count as a text and not delete the note.
    const isSaved = await run(name, () => saveNote(babyId, shown.item, text.trim() && shown.lead + text))
    // Returning here leaves the draft and the sheet as they are, so nothing typed is lost. The
    // message goes by the button pressed: a blank draft that was saved reports a failed edit.
    if (!isSaved) return alert({ title: translate(`error.error${name === 'save' ? 'Editing' : 'Deleting'}Note`) })
    stopEditing()
    onClose()
  }
  // Nothing is sent until the parent confirms; cancelling leaves the sheet as it was.
  const askToDelete = () =>
    alert({
      title: translate('tracker.deleteEntryTitle'),
      message: translate('tracker.deleteEntryDesc'),
      buttons: [
        { text: translate('common.cancel'), style: 'cancel' },
        { text: translate('common.confirm'), onPress: () => void write('delete', '') },
      ],
    })

  // Renamed to `words` because `text` is the theme's set of text styles in this module.
  const { item, title, text: words } = shown
  // Going back while editing ends only the editing, as Escape does, because the sheet doesn't
  // close on it then; the next time it closes the sheet.
  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel={title}
      // While it is written in, it takes all the room above the keyboard.
      enableDynamicSizing={!keyboard.isShown}
      snapPoints={['90%']}
      closesOnBack={!isEditing}
      onDismiss={() => {
        // A draft left unsaved is thrown away, so that the next note opens for reading and not
        // with these words.
        stopEditing()
        onClose()
      }}
    >
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sheet}>
        <View ref={view} style={styles.head}>
          <Text text={noteDayFirst(item.log.calendarKey)} style={styles.strong} />
          <Text
            text={item.type === 'individual' ? translate('tracker.note') : title}
            style={[styles.strong, styles.title]}
          />
        </View>
        {isEditing ? (
          <AeroTextField
            key={idOf(item)}
            aria-label={translate('tracker.note')}
            autoFocus
            multiline
            submitBehavior="blurAndSubmit"
            editable={!running}
            value={draft}
            onChangeText={setDraft}
            onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && stopEditing()}
            style={styles.field}
          />
        ) : (
          <Text text={words} style={styles.words} />
        )}
        <View>
          {isEditing ? (
            <>
              <Action
                Icon={Pencil}
                tx="common.save"
                {...{ running }}
                name="save"
                onPress={() => write('save', draft)}
              />
              <Action Icon={X} tx="common.cancel" {...{ running }} onPress={stopEditing} />
            </>
          ) : (
            <>
              <Action Icon={Pencil} tx="tracker.editNote" {...{ running }} onPress={() => setDraft(words)} />
              <Action Icon={Trash} tx="tracker.deleteNote" {...{ running }} name="delete" onPress={askToDelete} />
            </>
          )}
        </View>
      </BottomSheetScrollView>
    </BottomSheetModal>
  )
}

interface ActionProps {
  Icon: ComponentType<{ size: number; color: string }>
  tx: TranslationKey
  /** Of the write that it begins. */
  name?: string
  /**
   * Any write disables all the actions, but only the one whose `name` matches shows the spinner.
   */
  running: string | undefined
  onPress: () => void
}

/**
 * The check for a `name` matters when nothing runs: for an action without one, undefined would
 * equal undefined and it would look busy.
 */
const Action = ({ Icon, tx, name, running, onPress }: ActionProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={Boolean(name) && name === running}
    disabled={Boolean(running)}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    {name && name === running ? (
      <ActivityIndicator size={18} color={colors.brandPrimary} />
    ) : (
      <Icon size={18} color={colors.brandPrimary} />
    )}
    <Text tx={tx} style={styles.label} />
  </Pressable>
)

/**
 * Stands above `styles`, which needs both while the module loads.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 32 },
  head: {
    flexDirection: 'row',
    gap: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderPrimary,
  },
  strong: { ...text.bold.base, color: colors.brandPrimary },
  title: { flex: 1, textAlign: 'right' },
  words: { ...text.regular.base, color: colors.brandPrimary },
  field: {
    ...text.regular.base,
    flex: 1,
    minHeight: 96,
    maxHeight: 240,
    padding: 12,
    textAlignVertical: 'top',
    color: colors.brandPrimary,
    outlineWidth: 0,
  },
  action: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.base, color: colors.brandPrimary },
})
