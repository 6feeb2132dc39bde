/*
 * Wraps the field from `InputContext` in a label, a box that lights up on focus, and a slot at its
 * end. Text and handlers stay with the caller and pass through; only the focus is kept here. The
 * bare variant drops the box and sizes its letters by the length of the placeholder.
 */
import { type ReactNode, type Ref, use, useState } from 'react'
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native'
import { growth } from '../text/growth'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { InputContext } from './Input'

export interface AeroTextFieldProps extends TextInputProps {
  label?: string
  /** Without a border the text is large and centred: one answer on a page of its own. */
  variant?: 'default' | 'no-border'
  /** Stands inside the box, after the text. */
  right?: ReactNode
  /**
   * Not picked out below, so it travels with the remaining props to the inner field.
   */
  ref?: Ref<TextInput>
}

/** As many letters as a small phone has room for at the largest size. */
const LONGEST_LARGE = 12

/**
 * `style` is taken out of the rest so that it adds to the field's own styles instead of replacing
 * them. The other props are spread after the defaults and can override them, `aria-label`
 * included.
 */
export function AeroTextField({ label, variant = 'default', right, style, ...input }: AeroTextFieldProps) {
  const Input = use(InputContext)
  const [hasFocus, setHasFocus] = useState(false)
  const isBare = variant === 'no-border'
  // Judged by the placeholder, not by what is typed, so the size holds still during typing. 12
  // letters stay large; 13 take the smaller font and, in the bare variant, a font multiplier
  // capped at 1.
  const isLong = (input.placeholder?.length ?? 0) > LONGEST_LARGE
  return (
    <View style={styles.field}>
      {label ? <Text text={label} style={styles.label} /> : null}
      <View style={isBare ? undefined : [styles.box, hasFocus && styles.focused]}>
        <Input
          aria-label={label || input.placeholder}
          maxFontSizeMultiplier={isBare ? (isLong ? 1 : growth.mark) : growth.label}
          placeholderTextColor={isBare ? colors.textDisabled : colors.textLighter}
          style={[styles.input, isBare ? [styles.large, isLong && styles.long] : styles.line, style]}
          {...input}
          onFocus={(event) => {
            // Set after the spread, so that a caller's handler is called from here and can't
            // displace the one that lights the border.
            setHasFocus(true)
            input.onFocus?.(event)
          }}
          onBlur={(event) => {
            setHasFocus(false)
            input.onBlur?.(event)
          }}
        />
        {right ? <View style={styles.right}>{right}</View> : null}
      </View>
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  field: { gap: 4 },
  label: { ...text.regular.sm, color: colors.brandPrimary },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  focused: { borderColor: colors.actionPrimary },
  input: { color: colors.brandPrimary, textAlignVertical: 'center', outlineWidth: 0, paddingLeft: 12 },
  line: { ...text.regular.base, flex: 1, minHeight: 48, paddingTop: 12, paddingBottom: 14, textAlign: 'left' },
  large: { ...text.semibold['5xl'], lineHeight: 52, paddingVertical: 0, textAlign: 'center' },
  long: { fontSize: text.semibold['4xl'].fontSize },
  right: { paddingRight: 12 },
})
