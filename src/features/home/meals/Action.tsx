/*
 * Draws a pressable tile with an icon above its label; flex lets it share a row evenly with its
 * siblings. While busy it swaps the icon for a spinner and takes no press, and when disabled it
 * takes none either but fades as well.
 */
import type { ComponentType } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { aeroTheme, growth, Text } from '@/ui'

interface ActionProps {
  text: string
  icon: ComponentType<{ size: number; color: string }>
  isBusy?: boolean
  isDisabled?: boolean
  onPress: () => void
}

/** One of the things that can be done with a meal, beside the others. */
export const Action = ({ text: label, icon: Icon, isBusy = false, isDisabled = false, onPress }: ActionProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isBusy}
    disabled={isBusy || isDisabled}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed, isDisabled && styles.disabled]}
  >
    <View style={styles.icon}>
      {isBusy ? <ActivityIndicator color={colors.brandPrimary} /> : <Icon size={24} color={colors.brandPrimary} />}
    </View>
    <Text maxFontSizeMultiplier={growth.mark} text={label} style={styles.label} />
  </Pressable>
)

/**
 * The component above reads these only when it renders, and by then the module has run to its end.
 */
const { colors, text } = aeroTheme

/**
 * The icon box has the size of the icon, 24 by 24, so that the label stays put when the spinner
 * comes in.
 */
const styles = StyleSheet.create({
  action: {
    flex: 1,
    minHeight: 92,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: colors.backgroundSecondary,
  },
  pressed: { backgroundColor: colors.backgroundTertiary },
  disabled: { opacity: 0.5 },
  icon: { width: 24, height: 24 },
  label: { ...text.semibold.sm, textAlign: 'center', color: colors.brandPrimary },
})
