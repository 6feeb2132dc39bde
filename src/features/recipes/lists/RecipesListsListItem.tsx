/*
 * A row that can be pressed, with a list's title and, where wanted, the number of its recipes.
 */
import { Pressable, StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

interface RecipesListsListItemProps {
  label?: string
  /**
   * Only the length is used. An empty array still shows a count of 0, while leaving it out shows
   * none.
   */
  recipes?: readonly string[]
  /**
   * Gets the label, not an id. Titles may repeat, so a caller that needs the exact list should
   * close over it, as RecipesAddToListForm does.
   */
  onClick?: (label: string) => void
  /** Leaves out the count. */
  isDeletable?: boolean
}

/** One of the parent's lists with the number of its meals. */
export function RecipesListsListItem({ label = '', recipes, onClick, isDeletable = false }: RecipesListsListItemProps) {
  useLanguage()
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onClick?.(label)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text text={label} style={styles.label} />
      {recipes && !isDeletable ? (
        <Text text={`${recipes.length} ${translate('common.recipes')}`} style={styles.count} />
      ) : null}
    </Pressable>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 16,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: colors.borderPrimary,
  },
  pressed: { backgroundColor: colors.backgroundSecondary },
  label: { ...text.semibold.sm, flex: 1, color: colors.brandPrimary },
  count: { ...text.regular.xs, color: colors.textLighter },
})
