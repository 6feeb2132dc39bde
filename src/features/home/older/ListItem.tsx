/*
 * Draws a meal as a card with its picture on the left, the words beside it and, laid over the
 * upper right corner, a button for further actions. That button is a sibling of the pressable row
 * and not inside it, so the two presses stay apart. The handlers passed in decide what is there:
 * without onPress the row is no button, and without onPressMore the actions button is left out.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ActionsButton } from '@/common/actions/ActionsButton'
import { ReactionBadge } from '@/common/babies'
import type { OrvantaRecipe } from '@/core/rest'
import { getImageUrl } from '@/model/records'
import { aeroTheme, Image, StatusBadge, Text } from '@/ui'

/**
 * The picture's width and the row's least height. Pictures are requested at 270, twice the large
 * side, which keeps them sharp on dense screens.
 */
const PICTURE = { medium: 100, large: 135 }

interface ListItemProps {
  meal: OrvantaRecipe
  /** Above the title. */
  category?: ReactNode
  width?: number
  size?: keyof typeof PICTURE
  /**
   * Adds the badge only; a done meal can still be pressed.
   */
  status?: 'done' | 'default'
  /** Its turn hasn't come yet. */
  disabled?: boolean
  onPress?: () => void
  onPressMore?: () => void
}

/** A meal in a row of meals. */
export function ListItem(props: ListItemProps) {
  // `disabled` dims the whole card but blocks only the row, not the actions button.
  const { meal, category, width = 325, size = 'medium', status = 'default', disabled, ...press } = props
  const { onPress, onPressMore } = press
  const side = PICTURE[size]
  return (
    <View style={[styles.card, { width }, disabled && styles.disabled]}>
      <Pressable
        accessibilityRole={onPress ? 'button' : undefined}
        disabled={disabled || !onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.row, { minHeight: side }, pressed && styles.pressed]}
      >
        <View style={[styles.picture, { width: side }]}>
          <Image uri={getImageUrl(meal.featureImage, '?w=270&h=270')} style={StyleSheet.absoluteFill} />
        </View>
        <View style={[styles.words, onPressMore && styles.besideMore]}>
          {status === 'done' && <StatusBadge size="small" status="done" />}
          <ReactionBadge meal={meal} />
          {category}
          <Text numberOfLines={2} text={meal.title} style={styles.title} />
        </View>
      </Pressable>
      {onPressMore && (
        <View style={styles.more}>
          <ActionsButton name={meal.title} size={36} onPress={onPressMore} />
        </View>
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * The actions button is placed absolutely and takes up no room, so besideMore widens the right
 * padding from 12 to 32 to hold the words back from it.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row' },
  pressed: { opacity: 0.8 },
  picture: { backgroundColor: colors.backgroundTertiary },
  words: { flex: 1, justifyContent: 'center', gap: 6, paddingHorizontal: 12, paddingVertical: 8 },
  besideMore: { paddingRight: 32 },
  title: { ...text.semibold.base, lineHeight: 22, color: colors.brandPrimary },
  more: { position: 'absolute', top: 2, right: 0 },
})
