/*
 * Draws a button whose variant picks a look and whose state picks a style within it. Disabled
 * comes before pressed, and pressed before rest. While loading, a spinner replaces icon and text,
 * and presses are blocked as they are when disabled. The caller's styles come last in their lists
 * and so win over the button's own.
 */
import { type ReactNode, useRef } from 'react'
import { ActivityIndicator, Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { growth } from '../text/growth'
import { aeroTheme } from '../tokens/aero'
import { useKeptFocus } from './useKeptFocus'

const { colors, text: type } = aeroTheme

/**
 * The default background is white, so `bordered('#1A212D')` gives a dark border around white: a
 * pressed secondary button changes its border only.
 */
const bordered = (borderColor: string, backgroundColor = '#FFFFFF') => ({
  backgroundColor,
  borderWidth: 2,
  borderColor,
})
/**
 * It has a border though none is seen, so a tertiary button takes as much room as a secondary one
 * with the same content.
 */
const bare = bordered('transparent', 'transparent')

/**
 * `label` colours the text and the spinner. The tertiary look is the same in each state, so only
 * its ink shows that it is disabled.
 */
const looks = {
  primary: {
    rest: { backgroundColor: colors.brandPrimary },
    pressed: { backgroundColor: '#1A212D' },
    disabled: { backgroundColor: '#E2EBF3' },
    label: '#FFFFFF',
  },
  secondary: {
    rest: bordered(colors.brandPrimary),
    pressed: bordered('#1A212D'),
    disabled: bordered('#E2EBF3'),
    label: colors.brandPrimary,
  },
  tertiary: { rest: bare, pressed: bare, disabled: bare, label: colors.brandPrimary },
} as const

export interface AeroButtonProps {
  /**
   * Also the name for screen readers, which remains when the spinner has taken the place of the
   * visible text.
   */
  text?: string
  variant?: keyof typeof looks
  onPress?: () => void
  disabled?: boolean
  /**
   * Keeps the resting colours, unlike `disabled`; with both set, the disabled look wins.
   */
  loading?: boolean
  /**
   * Drawn as it is given: the button's ink doesn't reach it, so the caller must colour it to suit
   * the variant and the state.
   */
  leftIcon?: ReactNode
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

export function AeroButton(props: AeroButtonProps) {
  const { text, variant = 'primary', onPress, disabled = false, loading = false } = props
  const { leftIcon, textStyle, containerStyle } = props
  const look = looks[variant]
  // Goes by `disabled` alone, so a button that is merely loading shows its spinner in the label's
  // colour.
  const ink = disabled ? colors.textDisabled : look.label
  // Shared by the `Pressable` and `useKeptFocus`, which needs the drawn button as well as the
  // loading state.
  const button = useRef<View>(null)
  useKeptFocus(button, loading)
  return (
    <Pressable
      ref={button}
      accessibilityRole="button"
      aria-label={text}
      aria-disabled={disabled}
      aria-busy={loading}
      disabled={loading || disabled}
      onPress={onPress}
      style={({ pressed }) => [
        look[disabled ? 'disabled' : pressed ? 'pressed' : 'rest'],
        {
          paddingVertical: 12,
          paddingHorizontal: 32,
          borderRadius: 16,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          minHeight: 48,
        },
        containerStyle,
      ]}
    >
      {loading ? (
        <ActivityIndicator color={ink} />
      ) : (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 }}>
          {leftIcon}
          <Text
            maxFontSizeMultiplier={growth.label}
            style={[type.semibold.base, { color: ink, textAlign: 'center', flexShrink: 1 }, textStyle]}
          >
            {text}
          </Text>
        </View>
      )}
    </Pressable>
  )
}
