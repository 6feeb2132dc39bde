/*
 * Joins a checkbox, radio or switch with its label and helper text and makes the whole of it one
 * thing to press. It keeps no state: `value` comes in, the opposite goes out through
 * onValueChange, and the control changes once the caller passes the new value. The props are
 * sorted into those for the texts, those for the control and a rest for the outer element, which
 * is a touchable or, when disabled, a plain view.
 */
import type { ReactNode } from 'react'
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native'
import { type LabelProps, Text, type TextProps } from '../text/Text'
import { colors } from '../tokens/colors'
import { spacing } from '../tokens/spacing'
import { Checkbox } from './Checkbox'
import type { ControlProps } from './controlProps'
import type { ToggleVariant } from './look'
import { Radio } from './Radio'
import { Switch } from './Switch'

/**
 * The three left out of ControlProps are worked out from value, editable, disabled and status, so
 * a caller can't contradict them. `style` gives way to containerStyle.
 */
export interface ToggleProps
  extends Omit<TouchableOpacityProps, 'style'>,
    Omit<ControlProps, 'isOn' | 'isDisabled' | 'hasError'> {
  value?: boolean
  onValueChange?: (value: boolean) => void
  onPress?: (event: GestureResponderEvent) => void
  variant?: ToggleVariant
  editable?: boolean
  disabled?: boolean
  /**
   * Holds one of the two; a disabled control in error takes 'error' here together with `disabled`
   * or `editable={false}`.
   */
  status?: 'error' | 'disabled'
  labelPosition?: 'left' | 'right'
  label?: string
  labelTx?: LabelProps['tx']
  labelTxOptions?: LabelProps['txOptions']
  LabelTextProps?: TextProps
  labelStyle?: StyleProp<TextStyle>
  helper?: string
  helperTx?: LabelProps['tx']
  helperTxOptions?: LabelProps['txOptions']
  HelperTextProps?: TextProps
  containerStyle?: StyleProp<ViewStyle>
  inputWrapperStyle?: StyleProp<ViewStyle>
}

const controls = { checkbox: Checkbox, radio: Radio, switch: Switch }

/** Shows the caller's `value` and reports a press with its opposite. */
export function Toggle(props: ToggleProps) {
  // Peels the props off in four steps. What is still in `rest` lands on the outer element, so a
  // new prop of Toggle's own has to be taken out here.
  const { value, onValueChange, onPress, variant = 'checkbox', editable = true, disabled, status, ...looks } = props
  const { labelPosition = 'right', label, labelTx, labelTxOptions, LabelTextProps, labelStyle, ...others } = looks
  const { helper, helperTx, helperTxOptions, HelperTextProps, containerStyle, inputWrapperStyle, ...inner } = others
  const { inputOuterStyle, inputInnerStyle, inputDetailStyle, checkboxIcon, switchAccessibilityMode, ...rest } = inner

  const isDisabled = !editable || status === 'disabled' || disabled === true
  const hasError = status === 'error'
  // `false` is ignored in a list of styles.
  const errorColor = hasError && { color: colors.error }
  const Control = controls[variant]
  const isOnLeft = labelPosition === 'left'

  // Children in LabelTextProps are enough for a label. Those props are spread after label and
  // labelTx and can replace them, but their style is merged instead of taking the place of the one
  // here.
  const text: ReactNode = (label || labelTx || LabelTextProps?.children) && (
    <Text
      variant="footnote"
      text={label}
      tx={labelTx}
      txOptions={labelTxOptions}
      {...LabelTextProps}
      style={[
        styles.label,
        isOnLeft ? styles.labelOnLeft : styles.labelOnRight,
        errorColor,
        labelStyle,
        LabelTextProps?.style,
      ]}
    />
  )

  const content = (
    <>
      <View style={[styles.row, inputWrapperStyle]}>
        {isOnLeft && text}
        {Control && (
          <Control
            {...{ inputOuterStyle, inputInnerStyle, inputDetailStyle, checkboxIcon, switchAccessibilityMode }}
            isOn={value === true}
            isDisabled={isDisabled}
            hasError={hasError}
          />
        )}
        {!isOnLeft && text}
      </View>
      {(helper || helperTx) && (
        <Text
          variant="footnote"
          text={helper}
          tx={helperTx}
          txOptions={helperTxOptions}
          {...HelperTextProps}
          style={[styles.helper, errorColor, HelperTextProps?.style]}
        />
      )}
    </>
  )

  // The variants double as names of accessibility roles, so a new variant needs a name that is a
  // role. Spread before `rest`, these can be overridden by the caller.
  const spoken = { accessibilityRole: variant, 'aria-checked': value, 'aria-disabled': isDisabled } as const
  // A view without a press handler, so neither callback can run. `accessible` keeps it a single
  // element for a screen reader, as the touchable is.
  if (isDisabled) {
    return (
      <View {...spoken} {...rest} accessible style={containerStyle}>
        {content}
      </View>
    )
  }
  // hitSlop stands before `rest` so that a caller can replace it: 24 + 2 × 10 and smallTick's 18 +
  // 2 × 13 both come to 44. activeOpacity stands after it and stays 1.
  return (
    <TouchableOpacity
      {...spoken}
      hitSlop={10}
      {...rest}
      activeOpacity={1}
      style={containerStyle}
      onPress={(event) => {
        // A missing value counts as off and reports true. The new value goes out before the press,
        // so onPress can rely on that order.
        onValueChange?.(!value)
        onPress?.(event)
      }}
    >
      {content}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexGrow: 1, flexShrink: 1 },
  labelOnLeft: { marginRight: spacing.medium },
  labelOnRight: { marginLeft: spacing.medium },
  helper: { marginTop: spacing.extraSmall },
})
