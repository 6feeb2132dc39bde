/*
 * Lists the notes a parent wrote with one food, whatever the day, in a dialog over the whole
 * screen. FoodNotes reads the logs and narrows them to the food, and Card draws them and handles
 * closing. The caller owns whether it is open: the close button, the backdrop and the back action
 * all end in onClose.
 */
import FileText from 'lucide-react-native/icons/file-text'
import X from 'lucide-react-native/icons/x'
import { useEffect, useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { dataOf } from '@/core/rest'
import { getLogDay, translate, useLanguage } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { readFoodLogs } from '@/model/logs'
import { onBack } from '@/platform'
import { aeroTheme, Overlay, Text } from '@/ui'
import { useKeyboardHold } from '@/ui/overlay/useKeyboardHold'
import { useLogs } from '../../day/useLogs'
import { type FoodNote, notesOfFood } from './foodNotes'

interface FoodNotesProps {
  food: PickedFood
  onClose: () => void
}

/** What was noted with a food on any day, over the whole screen. */
export function FoodNotes({ food, onClose }: FoodNotesProps) {
  // All logs are read here, not just those of the day on screen. Until they are known the list is
  // empty.
  const logs = readFoodLogs(dataOf(useLogs().foods)?.foods ?? [])
  return (
    <Overlay name="food-notes" isModal>
      <Card notes={notesOfFood(logs, food)} onClose={onClose} />
    </Overlay>
  )
}

/**
 * A component of its own, so that its hooks run inside the Overlay and last as long as the dialog
 * does.
 */
function Card({ notes, onClose }: { notes: readonly FoodNote[]; onClose: () => void }) {
  const layer = useRef<View>(null)
  // Holds the id of the one note shown in full; the others are cut at three lines. Pressing
  // another note folds the former, and pressing the same one again sets it back to undefined.
  const [unfolded, setUnfolded] = useState<string>()
  useLanguage()
  useKeyboardHold(layer, onClose)
  // The effect returns what onBack returns, so the listener goes when the dialog does. With
  // onClose as a dependency, a caller that passes a new function on each render has it registered
  // anew, and back never calls an outdated one.
  useEffect(() => onBack(onClose), [onClose])
  // The backdrop is drawn first and the card over it, so a press on the card does not close the
  // dialog. Screen readers and the tab key skip the backdrop, as the close button does the same
  // for them.
  return (
    <View ref={layer} style={styles.layer}>
      <Pressable tabIndex={-1} aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} />
      <View role="dialog" aria-modal aria-label={translate('common.yourNotes')} style={styles.card}>
        <View style={styles.head}>
          <FileText size={18} color={colors.brandPrimary} />
          <Text accessibilityRole="header" tx="common.yourNotes" style={styles.title} />
          <Pressable
            accessibilityRole="button"
            aria-label={translate('spoken.close')}
            onPress={onClose}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <X size={24} color={colors.brandPrimary} />
          </Pressable>
        </View>
        <ScrollView>
          {notes.map(({ id, calendarKey, text: words }) => (
            <Pressable
              key={id}
              accessibilityRole="button"
              aria-expanded={id === unfolded}
              onPress={() => setUnfolded(id === unfolded ? undefined : id)}
              style={styles.note}
            >
              <Text text={getLogDay(calendarKey)} style={styles.day} />
              <Text numberOfLines={id === unfolded ? undefined : 3} text={words} style={styles.words} />
            </Pressable>
          ))}
          {notes.length === 0 && <Text tx="tracker.noNotes" style={styles.nothing} />}
        </ScrollView>
      </View>
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * The card grows with its notes up to 70% of the height; beyond that the list scrolls under the
 * fixed head.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: '91.67%',
    maxHeight: '70%',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 16, paddingRight: 6 },
  title: { ...text.bold.base, flex: 1, color: colors.brandPrimary },
  close: { width: 48, height: 56, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  note: {
    minHeight: 48,
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.borderSecondary,
  },
  day: { ...text.semibold.sm, width: 52, color: colors.brandPrimary },
  words: { ...text.regular.sm, flex: 1, color: colors.textLighter },
  nothing: { ...text.regular.base, padding: 16, textAlign: 'center', color: colors.textLighter },
})
