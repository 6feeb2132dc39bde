/*
 * The base text field: a rounded row with an optional icon before the input and an optional extra
 * after it. Props it doesn't use itself flow on to the field from `InputContext`.
 */
import { type ReactNode, type Ref, use } from 'react'
import {
  type TextInputProps as NativeProps,
  type TextInput as NativeTextInput,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native'
import { tw } from '../styling/tw'
import { growth } from '../text/growth'
import { colors } from '../tokens/colors'
import { InputContext } from './Input'

/**
 * `style` is left out because there are two places to style: `containerStyle` for the row and
 * `inputStyle` for the text.
 */
export interface TextInputProps extends Omit<NativeProps, 'style'> {
  onChangeText: (text: string) => void
  icon?: ReactNode
  append?: ReactNode
  /** "secondary" is light grey, every other look white. */
  variant?: 'primary' | 'secondary' | 'default'
  height?: number
  containerStyle?: StyleProp<ViewStyle>
  inputStyle?: NativeProps['style']
  ref?: Ref<NativeTextInput>
}

export function TextInput(props: TextInputProps) {
  // What stands before the spread of `input` is a default that callers may override; what stands
  // after it is final. A missing `value` thus becomes an empty string, which keeps the field
  // controlled throughout.
  const { icon, append, variant = 'primary', height = 56, containerStyle, inputStyle, ...input } = props
  const Input = use(InputContext)
  // Only an explicit `false` locks and fades the field; leaving it out means editable.
  const isEditable = input.editable ?? true
  return (
    <View
      style={[
        tw('w-full flex-row items-center rounded-2xl px-4'),
        tw(variant === 'secondary' ? 'bg-gray-100' : 'bg-white'),
        !isEditable && tw('opacity-50'),
        containerStyle,
      ]}
    >
      {icon ? <View style={tw('mr-3')}>{icon}</View> : null}
      <Input
        maxFontSizeMultiplier={growth.label}
        placeholderTextColor={colors.palette.slate10}
        {...input}
        aria-label={input['aria-label'] ?? input.placeholder}
        value={input.value ?? ''}
        editable={isEditable}
        style={[
          tw('flex-1 font-sofia-medium text-sm leading-5 text-primary'),
          { height, minWidth: 0, outlineWidth: 0 },
          inputStyle,
        ]}
      />
      {append ? <View style={tw('ml-2')}>{append}</View> : null}
    </View>
  )
}
