import { Pressable, StyleSheet, View } from 'react-native'
import { colors, growth, Icon, type IconKey, Text, typography } from '@/ui'

interface IconButtonProps {
  onPress?: () => void
  iconSize?: number
  /** Side of the square. */
  buttonSize?: number
  isMarked?: boolean
  iconName: IconKey
  iconNameMarked?: IconKey
  backgroundColor?: string
  /** Stands to the left of the icon. */
  iconLabel?: string
  /** What a screen reader says where nothing is written. */
  accessibilityLabel?: string
}

/** A small square button that shows by its icon whether it is on. */
export function IconButton(props: IconButtonProps) {
  const { onPress, iconSize = 30, buttonSize = 30, isMarked = false, iconName, iconNameMarked = 'chevronLeft' } = props
  const { backgroundColor = colors.palette.neutral100, iconLabel, accessibilityLabel = iconLabel } = props
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={accessibilityLabel}
      hitSlop={Math.max(0, (44 - buttonSize) / 2)}
      onPress={onPress}
      style={styles.row}
    >
      {iconLabel ? (
        <Text
          maxFontSizeMultiplier={growth.label}
          text={iconLabel}
          style={[styles.label, { color: isMarked ? colors.text : colors.palette.primary100 }]}
        />
      ) : null}
      <View style={[styles.square, { width: buttonSize, height: buttonSize, backgroundColor }]}>
        <Icon icon={isMarked ? iconNameMarked : iconName} size={iconSize} color={colors.palette.primary100} />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: typography.primary.medium, fontSize: 16, lineHeight: 20 },
})
