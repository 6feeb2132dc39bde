import { type Ref, use, useState } from 'react'
import { type TextInput, type TextInputProps, View } from 'react-native'
import { Text } from '../text'
import { aeroTheme } from '../tokens'
import { InputContext } from './Input'

const { colors, text } = aeroTheme

const looks = {
  default: {
    ...text.regular.base,
    textAlign: 'left',
    paddingTop: 12,
    paddingBottom: 14,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 16,
  },
  'no-border': {
    ...text.semibold['5xl'],
    lineHeight: 52,
    textAlign: 'center',
    paddingVertical: 0,
    paddingLeft: 12,
    borderWidth: 0,
  },
} as const

export interface AeroTextFieldProps extends TextInputProps {
  label?: string
  variant?: keyof typeof looks
  ref?: Ref<TextInput>
}

export function AeroTextField({ label, variant = 'default', ...input }: AeroTextFieldProps) {
  const Input = use(InputContext)
  const [hasFocus, setHasFocus] = useState(false)
  const isBare = variant === 'no-border'
  const borderColor = isBare ? 'transparent' : hasFocus ? colors.actionPrimary : colors.borderPrimary
  return (
    <View style={{ gap: 4 }}>
      {label ? <Text text={label} style={[text.regular.sm, { color: colors.brandPrimary }]} /> : null}
      <Input
        aria-label={label || input.placeholder}
        maxFontSizeMultiplier={1.3}
        placeholderTextColor={isBare ? colors.textDisabled : colors.textLighter}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={[
          looks[variant],
          { color: colors.brandPrimary, textAlignVertical: 'center', outlineWidth: 0, borderColor },
        ]}
        {...input}
      />
    </View>
  )
}
