/*
 * Draws a button whose icon and colour tell whether filters are active. The caller supplies the
 * words, that state and the action, while the connection is read from the store.
 */
import { Pressable, StyleSheet } from 'react-native'
import { useAppSelector } from '@/core/store'
import { getColor, growth, Icon, Text, typography } from '@/ui'

interface SortFilterIconProps {
  label?: string
  isActive?: boolean
  onPress: () => void
}

/** The way to the filters of a list, in words. Without a connection there is nothing to filter. */
export function SortFilterIcon({ label = '', isActive = false, onPress }: SortFilterIconProps) {
  // Selecting the one flag spares the button a redraw when other parts of ui change.
  const isOffline = useAppSelector(({ ui }) => ui.isOffline)
  const color = getColor(isActive ? 'accent' : 'black')
  // Disabled, the button ignores presses, and it looks as faint as when pressed.
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isOffline}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.button, (isOffline || pressed) && styles.faint]}
    >
      <Text maxFontSizeMultiplier={growth.label} text={label} style={[styles.label, { color }]} />
      <Icon icon={isActive ? 'filterApplied' : 'filter'} size={18} color={color} />
    </Pressable>
  )
}

/**
 * The least height of 40 and the hitSlop of 4 on each side make 48 to touch.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  faint: { opacity: 0.5 },
  label: { fontFamily: typography.primary.medium, fontSize: 14, lineHeight: 20 },
})
