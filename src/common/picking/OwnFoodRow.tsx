import Pencil from 'lucide-react-native/icons/pencil'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, TextInput } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, growth, Text, TickBox } from '@/ui'
import { TickButton } from './PickerRow'

interface OwnFoodRowProps {
  /** Stands before the line and the field. */
  picture?: ReactNode
  placeholder: string
  /** What the line says before it is a field; the same where absent. */
  prompt?: string
  /** From `useOwnItem`. */
  text: string | undefined
  onText: (text?: string) => void
  onAdd: () => void
}

/** For what the food database doesn't hold: a line that turns into a field. */
export function OwnFoodRow(props: OwnFoodRowProps) {
  const { picture = <Pencil size={20} color={colors.brandPrimary} />, placeholder, prompt = placeholder } = props
  const { text, onText, onAdd } = props
  useLanguage()

  if (text === undefined) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={() => onText('')}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {picture}
        <Text text={prompt} style={styles.prompt} />
        <TickBox isChosen={false} />
      </Pressable>
    )
  }

  const title = text.trim()
  const add = () => {
    if (title) onAdd()
    onText(undefined)
  }
  return (
    <Pressable style={[styles.row, styles.open]}>
      {picture}
      <TextInput
        autoFocus
        aria-label={placeholder}
        maxFontSizeMultiplier={growth.reading}
        placeholder={placeholder}
        placeholderTextColor={colors.textLighter}
        returnKeyType="done"
        value={text}
        onChangeText={onText}
        onSubmitEditing={add}
        style={styles.input}
      />
      <TickButton title={translate('tastara.tracker.addFood')} isChosen={false} isDisabled={!title} onPress={add} />
    </Pressable>
  )
}

const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundSecondary,
  },
  open: { borderColor: colors.actionPrimary, backgroundColor: colors.backgroundPrimary },
  pressed: { opacity: 0.7 },
  prompt: { ...type.regular.base, flex: 1, color: colors.textLighter },
  input: {
    ...type.regular.base,
    flex: 1,
    minWidth: 0,
    height: 48,
    padding: 0,
    color: colors.brandPrimary,
    outlineWidth: 0,
  },
})
