/*
 * Draws one card of the preview, with a note that can be written in place and, except for meals, a
 * row to pick reactions. The item comes from the wizard's state by way of the parent, and changes
 * go back there by dispatch under the item's id. The card itself remembers just whether the note
 * field is open.
 */
import NotebookText from 'lucide-react-native/icons/notebook-text'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { useState } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { AddRow } from '@/common/logging/AddRow'
import { pickOlderReactions } from '@/common/reactions'
import { useAppDispatch } from '@/core/store'
import { translate } from '@/i18n'
import { getReactionsString } from '@/model/reactions'
import { aeroTheme, endsOnReturn, growth, Text } from '@/ui'
import type { TrackerSelectedFood } from '../wizards/chosenFoods'
import { EatenCard } from '../wizards/rows'
import { ItemMark } from './ItemMark'
import { setOlderItemNotes, setOlderItemReactions } from './olderLog'

interface PreviewItemProps {
  item: TrackerSelectedFood
  isMeal: boolean
  onRemove: () => void
}

/** One food or meal and how it went. */
export function PreviewItem({ item, isMeal, onRemove }: PreviewItemProps) {
  const dispatch = useAppDispatch()
  // A fresh item may have neither notes nor reactions. The defaults let the text field and the
  // length checks below work without further tests.
  const { id: foodId, title, image, notes = '', reactions = [] } = item
  // Starts closed, so an existing note first appears as a single line. On blur the field stays
  // open if the note has any words, while a blank one folds back to the row that adds a note.
  const [isWriting, setIsWriting] = useState(false)

  const addReactions = async () => {
    const picked = await pickOlderReactions(reactions)
    // Without an answer from the picker the former reactions stay. An empty array is truthy, so it
    // does get through and clears them.
    if (picked) dispatch(setOlderItemReactions({ foodId, reactions: picked }))
  }

  return (
    <EatenCard
      title={title}
      picture={image?.sizes?.md}
      look="older"
      badge={<ItemMark item={item} />}
      onRemove={onRemove}
    >
      {isWriting ? (
        <TextInput
          autoFocus
          {...endsOnReturn}
          maxFontSizeMultiplier={growth.reading}
          aria-label={`${translate('tracker.notes')}: ${title}`}
          placeholder={translate('tracker.writeNote')}
          placeholderTextColor={colors.textLighter}
          value={notes}
          onChangeText={(text) => dispatch(setOlderItemNotes({ foodId, notes: text }))}
          onBlur={() => setIsWriting(notes.trim() !== '')}
          style={styles.note}
        />
      ) : (
        <>
          {notes.trim() !== '' && <Text numberOfLines={1} text={notes} style={styles.text} />}
          <AddRow Icon={NotebookText} tx="tracker.addNote" onPress={() => setIsWriting(true)} />
        </>
      )}
      {!isMeal && (
        <>
          {reactions.length > 0 && <Text text={getReactionsString(reactions)} style={styles.text} />}
          <AddRow Icon={TriangleAlert} tx="reactions.reactions" onPress={addReactions} />
        </>
      )}
    </EatenCard>
  )
}

/**
 * The component above reads these when it renders, which is after the whole module has run, so
 * they may stand below it.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  text: { ...text.regular.base, color: colors.textLighter },
  note: {
    ...text.regular.base,
    minHeight: 72,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
    textAlignVertical: 'top',
    color: colors.brandPrimary,
  },
})
