/*
 * Shows a line that, when pressed, gives way to a text field, or opens one below itself if there
 * is a `prompt`. It holds no state: the caller owns the text, and whether that is undefined
 * decides if the field is open. Pressing the line sends an empty text, typing sends the new one,
 * and finishing sends undefined.
 */
import Pencil from 'lucide-react-native/icons/pencil'
import Plus from 'lucide-react-native/icons/plus'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, TextInput, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, growth, Text, TickBox } from '@/ui'
import { TickButton } from './PickerRow'

interface OwnFoodRowProps {
  /** Stands before the line and the field. */
  picture?: ReactNode
  /**
   * Also the field's hint and its accessibility label, and the line's own words when there is no
   * `prompt`.
   */
  placeholder: string
  /** Of a line that stays above the field; without it the line turns into the field. */
  prompt?: string
  /** From `useOwnItem`. */
  text: string | undefined
  /**
   * Undefined closes the field; an empty text keeps it open.
   */
  onText: (text?: string) => void
  /**
   * Gets no text: the caller takes it from its own state. Called only when the text is more than
   * spaces, and before the field closes.
   */
  onAdd: () => void
}

/** For what the food database doesn't hold: a line that opens a field. */
export function OwnFoodRow(props: OwnFoodRowProps) {
  const { picture = <Pencil size={20} color={colors.brandPrimary} />, placeholder, prompt } = props
  const { text, onText, onAdd } = props
  const isOpen = text !== undefined
  useLanguage()

  const title = text?.trim()
  // The button is disabled for a blank text, but the keyboard's done key still comes here: "  "
  // adds nothing and just closes the field.
  const add = () => {
    if (title) onAdd()
    onText(undefined)
  }
  // With a `prompt` the line stays while the field is open, pale and disabled, so that a second
  // press can't empty what was typed.
  return (
    <View style={styles.rows}>
      {(prompt || !isOpen) && (
        <Pressable
          accessibilityRole="button"
          disabled={isOpen}
          onPress={() => onText('')}
          style={({ pressed }) => [styles.row, pressed && styles.pressed, isOpen && styles.pale]}
        >
          {prompt ? <Plus size={20} color={colors.brandPrimary} /> : picture}
          <Text text={prompt ?? placeholder} style={styles.prompt} />
          {!prompt && <TickBox isChosen={false} />}
        </Pressable>
      )}
      {isOpen && (
        <Pressable style={[styles.row, styles.open]}>
          {picture}
          <View style={styles.field}>
            {/* A field's own hint has one line, and is cut. */}
            {!text && <Text aria-hidden text={placeholder} style={styles.hint} />}
            <TextInput
              autoFocus
              aria-label={placeholder}
              maxFontSizeMultiplier={growth.reading}
              returnKeyType="done"
              value={text}
              onChangeText={onText}
              onSubmitEditing={add}
              style={styles.input}
            />
          </View>
          <TickButton title={translate('tastara.tracker.addFood')} isChosen={false} isDisabled={!title} onPress={add} />
        </Pressable>
      )}
    </View>
  )
}

const { colors, text: type } = aeroTheme

/**
 * The hint lies in the normal flow and the input is stretched over it, so a hint of several lines
 * makes the field taller than its 48.
 */
const styles = StyleSheet.create({
  rows: { gap: 8 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 3,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundSecondary,
  },
  open: { borderColor: colors.actionPrimary, backgroundColor: colors.backgroundPrimary },
  pressed: { opacity: 0.7 },
  pale: { opacity: 0.5 },
  prompt: { ...type.regular.base, flex: 1, color: colors.textLighter },
  field: { flex: 1, minHeight: 48, justifyContent: 'center' },
  hint: { ...type.regular.base, color: colors.textLighter },
  input: {
    ...type.regular.base,
    ...StyleSheet.absoluteFill,
    padding: 0,
    color: colors.brandPrimary,
    outlineWidth: 0,
  },
})
