/*
 * One pressable row of the profile menu: an optional icon, a text and a chevron.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import type { ReactElement } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { getColor, Text, tw } from '@/ui'

interface MenuListItemProps {
  icon?: ReactElement
  text: string
  chevronVisibility?: boolean
  onPress?: () => void
  disabled?: boolean
}

/**
 * Unless told otherwise a row shows its chevron and can be pressed. Disabling it blocks the press,
 * tells screen readers and halves the opacity, all from one flag.
 */
export const MenuListItem = (props: MenuListItemProps) => {
  const { icon, text, chevronVisibility = true, onPress, disabled = false } = props
  return (
    <Pressable
      accessibilityRole="link"
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, disabled && tw('opacity-50')]}
    >
      {icon ? <View style={styles.icon}>{icon}</View> : null}
      <Text numberOfLines={2} text={text} style={tw('flex-1 font-sofia-medium text-sm text-primary')} />
      {chevronVisibility && <ChevronRight size={24} color={getColor('primary')} />}
    </Pressable>
  )
}

/**
 * The height is a minimum, so a text of two lines can stretch the row. With an icon the text
 * starts 16 + 32 = 48 points from the edge, without one at 16.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
    borderBottomWidth: 1,
    borderBottomColor: getColor('primary'),
  },
  icon: { width: 32, justifyContent: 'center' },
})
