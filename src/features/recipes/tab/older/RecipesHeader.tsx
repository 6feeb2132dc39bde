/*
 * Lays out a row with a large title and, when an icon is given, one icon button at its far end. It
 * keeps no state: the caller says whether the button is marked, and has to pass a new
 * `isIconActive` after a press for the mark to change.
 */
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/common/recipes'
import { colors, type IconKey, Text, typography } from '@/ui'

interface RecipesHeaderProps {
  label?: string
  /** The button shows only with it. */
  iconName?: IconKey
  iconSize?: number
  iconNameActive?: IconKey
  iconLabel?: string
  isIconActive?: boolean
  onIconClick?: () => void
}

/** Names a list, with what can be done about all of it. */
export function RecipesHeader(props: RecipesHeaderProps) {
  const { label = '', iconName, iconSize = 20, iconNameActive, iconLabel, isIconActive, onIconClick } = props
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" text={label} style={styles.label} />
      {iconName && (
        <IconButton
          backgroundColor={colors.transparent}
          iconName={iconName}
          iconNameMarked={iconNameActive}
          iconSize={iconSize}
          iconLabel={iconLabel}
          isMarked={isIconActive}
          onPress={onIconClick}
        />
      )}
    </View>
  )
}

/**
 * The title may shrink, so a long one wraps inside the row and leaves the button its place.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
  label: {
    flexShrink: 1,
    fontFamily: typography.primary.bold,
    fontSize: 30,
    lineHeight: 36,
    color: colors.text,
  },
})
