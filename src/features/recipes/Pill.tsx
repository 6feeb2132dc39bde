import type { ComponentType } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { getScreenWidth } from '@/platform'
import { aeroTheme, growth, isTextLarge, Text } from '@/ui'

const { colors, text } = aeroTheme

interface PillProps {
  label: string
  Icon?: ComponentType<{ size?: number; color?: string }>
  isSelected: boolean
  onPress: () => void
}

/** One of a few views that stand side by side. */
export const Pill = ({ label, Icon, isSelected, onPress }: PillProps) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isSelected}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, isSelected && styles.selected, pressed && styles.pressed]}
  >
    {Icon && !isTextLarge() && <Icon size={16} color={isSelected ? colors.backgroundPrimary : colors.brandPrimary} />}
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={growth.mark}
      text={label}
      style={[styles.label, isSelected && styles.selectedLabel]}
    />
  </Pressable>
)

const IS_NARROW = getScreenWidth() < 375

const styles = StyleSheet.create({
  pill: {
    flexGrow: 1,
    flexShrink: 1,
    // There a long word takes its room from the short ones.
    flexBasis: IS_NARROW ? 'auto' : 0,
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  selected: { borderColor: colors.brandPrimary, backgroundColor: colors.brandPrimary },
  pressed: { opacity: 0.8 },
  // On the smallest phones three pills fit into a line with smaller words only.
  label: { ...text.regular[IS_NARROW ? 'sm' : 'base'], flexShrink: 1, color: colors.textDarker },
  selectedLabel: { color: colors.backgroundPrimary },
})
