/*
 * Draws a round shortcut with an icon and, if given, further content beside it, such as a count.
 * The screen reader gets the label, and the parent decides through isShown whether it can be
 * pressed.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import type { Drawing } from '@/ui'

interface HeaderButtonProps {
  icon: Drawing
  /** For screen readers; the button itself shows its icon. */
  label: string
  /**
   * The header keeps its content mounted while hidden, so the button has to be disabled then, not
   * just invisible.
   */
  isShown: boolean
  onPress: () => void
  children?: ReactNode
}

/** A shortcut at the end of the tab header. */
export const HeaderButton = ({ icon: Icon, label, isShown, onPress, children }: HeaderButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-label={label}
    disabled={!isShown}
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon width={20} height={20} color="#FFFFFF" />
    {children}
  </Pressable>
)

/**
 * Minimum sizes instead of fixed ones let a count widen the button. With the hitSlop of 4 on each
 * side, the smallest one reacts over 52 by 52.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: 12,
    gap: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#FFFFFF29',
  },
  pressed: { opacity: 0.7 },
})
