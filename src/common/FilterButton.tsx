import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme } from '@/ui'

export const FILTER_BUTTON = 38

interface FilterButtonProps {
  /** What a screen reader says. */
  label?: string
  /** False for one that waits, out of reach, to take the place of another. */
  isShown?: boolean
  /** Marked with a dot. */
  isFiltered: boolean
  dotStyle?: StyleProp<ViewStyle>
  onPress: () => void
}

/** The way to the filters of a list. */
export const FilterButton = ({ label, isShown = true, isFiltered, dotStyle, onPress }: FilterButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-label={label ?? translate('filters.heading')}
    // A disabled one would take presses with its icon in browsers, and it can lie over another.
    tabIndex={isShown ? 0 : -1}
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <SlidersHorizontal size={20} color={colors.iconPrimary} />
    {isFiltered && <View style={[styles.dot, dotStyle]} />}
  </Pressable>
)

const { colors } = aeroTheme
const styles = StyleSheet.create({
  button: { width: FILTER_BUTTON, height: FILTER_BUTTON, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  dot: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: colors.brandAccentRust,
  },
})
