/*
 * Lays out a label above a bordered box that holds a native text input and an optional element at
 * its right. Props other than these two go straight to the input.
 */
import type { ReactNode } from 'react'
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native'
import { aeroTheme, Text, typography } from '@/ui'

export interface TextFieldProps extends TextInputProps {
  label: string
  /** Stands inside the box, after the text. */
  right?: ReactNode
}

/**
 * The caller's props follow the defaults and win over them: a `style` replaces `styles.input` as a
 * whole instead of adding to it. The label is given again as `aria-label`, because the text above
 * isn't tied to the input for a screen reader.
 */
export const TextField = ({ label, right, ...input }: TextFieldProps) => (
  <View>
    <Text text={label} style={styles.label} />
    <View style={styles.box}>
      <TextInput
        aria-label={label}
        maxFontSizeMultiplier={1.3}
        placeholderTextColor={aeroTheme.colors.backgroundAlternativeTertiary}
        style={styles.input}
        {...input}
      />
      {right ? <View style={styles.right}>{right}</View> : null}
    </View>
  </View>
)

const styles = StyleSheet.create({
  label: { ...aeroTheme.text.regular.sm, color: aeroTheme.colors.brandPrimary, marginBottom: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    borderWidth: 1,
    borderColor: aeroTheme.colors.borderPrimary,
    borderRadius: 16,
  },
  input: {
    flex: 1,
    minHeight: 48,
    paddingVertical: 12,
    paddingLeft: 12,
    fontFamily: typography.primary.medium,
    fontSize: 16,
    color: aeroTheme.colors.brandPrimary,
  },
  right: { paddingRight: 12 },
})
