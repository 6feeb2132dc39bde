/*
 * Draws a button from the theme: a container that decides how much room it takes, and within it a
 * touchable that holds the look and the content. The variant picks the theme's styles for both the
 * touchable and the text. Props are split step by step, and what is left over goes to the
 * touchable. While loading, a spinner replaces icon and label, but the end adornment stays.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '@/i18n'
import type { Drawing } from '../pictures/drawing'
import type { Sx } from '../styling/sx'
import { useTheme } from '../styling/ThemeProvider'
import { getColor } from '../styling/tw'
import { growth } from '../text/growth'
import { type LabelProps, Text } from '../text/Text'
import type { ButtonVariant } from '../tokens/buttons'
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity'

/**
 * The touchable's own `style` is left out because this button declares one of type `Sx`.
 */
export interface ButtonProps extends Omit<TouchableOpacityProps, 'style'>, LabelProps {
  /**
   * Looked up in `theme.buttons` and in `theme.text`, so a variant needs an entry in both.
   */
  variant?: ButtonVariant
  /**
   * Blocks presses like `disabled`, but only `disabled` fades the whole container to half.
   */
  loading?: boolean
  /**
   * A component, not an element: the button draws it at 16 by 16, in the primary colour for
   * `outline` and in white for every other variant.
   */
  icon?: Drawing
  /**
   * `right` reverses the row and moves the gap of 8 to the icon's other side; the order of the
   * elements stays the same.
   */
  iconPosition?: 'left' | 'right'
  style?: Sx
  textStyle?: Sx
  textSx?: Sx
  /** The button fills its parent's main axis: `{ flex: 0 }` sizes it by its content. */
  containerStyleSx?: ViewStyle
  /**
   * Stands beside the content, not in it, so neither `iconPosition` nor loading affects it.
   */
  endAdornment?: ReactNode
}

/**
 * First in the touchable's `sx` list, before the variant's styles, `style` and `sx`, so that each
 * of these can build on it.
 */
const baseLook = {
  alignItems: 'center',
  justifyContent: 'center',
  flexDirection: 'row',
  backgroundColor: 'backgroundPrimary',
  minHeight: 48,
} as const

/** The button of the theme kit. */
export function Button(props: ButtonProps) {
  // Taking `disabled` and `loading` out here keeps them from being passed on raw: the touchable
  // gets one `disabled` made of both, set after the spread.
  const { tx, txOptions, text, children, variant = 'primary', disabled = false, loading = false, ...others } = props
  const { icon: Drawing, iconPosition = 'left', endAdornment, containerStyleSx, ...looks } = others
  // `rest` is spread after the role and the aria values, so a caller can replace these, for
  // example with an `aria-label` of its own when the button has only children.
  const { style, sx, textStyle, textSx, ...rest } = looks
  const theme = useTheme()
  const iconFirst = iconPosition === 'left'

  return (
    <View
      style={[
        styles.container,
        disabled && styles.disabled,
        containerStyleSx,
        containerStyleSx?.flex === 0 && styles.byContent,
      ]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={tx ? translate(tx, txOptions) : text}
        aria-disabled={disabled}
        aria-busy={loading}
        {...rest}
        disabled={loading || disabled}
        sx={[baseLook, theme.buttons[variant], style, sx]}
      >
        {loading ? (
          <View style={styles.spinner}>
            <ActivityIndicator color={theme.text[variant].color} />
          </View>
        ) : (
          <View style={iconFirst ? styles.content : styles.contentReversed}>
            {Drawing && (
              <View style={iconFirst ? styles.iconBefore : styles.iconAfter}>
                <Drawing width={16} height={16} color={variant === 'outline' ? getColor('primary') : '#FFFFFF'} />
              </View>
            )}
            <Text
              variant="bodyEmphasized"
              maxFontSizeMultiplier={growth.label}
              tx={tx}
              txOptions={txOptions}
              text={text}
              style={styles.label}
              sx={[textStyle, theme.text[variant], textSx]}
            >
              {children}
            </Text>
          </View>
        )}
        {endAdornment}
      </TouchableOpacity>
    </View>
  )
}

/**
 * The spinner lies over the whole touchable and takes no room, so while loading it doesn't hold
 * the button open: the least height of 48 does.
 */
const styles = StyleSheet.create({
  container: { flex: 1 },
  // Browsers take `flex: 0` for no height at all.
  byContent: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  disabled: { opacity: 0.5 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  contentReversed: { flexDirection: 'row-reverse', alignItems: 'center', flexShrink: 1 },
  iconBefore: { marginRight: 8 },
  iconAfter: { marginLeft: 8 },
  label: { flexShrink: 1, textAlign: 'center' },
})
