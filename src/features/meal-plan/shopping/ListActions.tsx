/*
 * Draws the row above the shopping list, with a button that leads to the food search and, beside
 * it, either the bin or the box that picks every line. The selection belongs to the caller:
 * without one the bin is shown, with one the box is, and with an empty list neither. TickSquare is
 * the bare box, which the rows of the list use as well.
 */
import Check from 'lucide-react-native/icons/check'
import Plus from 'lucide-react-native/icons/plus'
import Trash from 'lucide-react-native/icons/trash-2'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { type ShoppingListLine, useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, growth, Text } from '@/ui'

interface ListActionsProps {
  lines: readonly ShoppingListLine[]
  /** The lines to delete, while they are being picked. */
  selection?: readonly string[]
  /**
   * An empty array starts the picking, because it is truthy while undefined means that nothing is
   * being picked. This row hands over nothing but arrays, so ending the picking is left to the
   * caller.
   */
  onSelect: (ids: string[]) => void
}

/** What can be done with the whole list. */
export function ListActions({ lines, selection, onSelect }: ListActionsProps) {
  // While the skills aren't there, or none is active, the search opens with an undefined skillId.
  const { currentData: skills } = useGetCurrentSkillsQuery({ babyId: useAppSelector(selectActiveBabyId) })
  useLanguage()
  // Counts are compared, not ids: with 3 lines, 3 picked ids make it whole and 2 don't. This holds
  // as long as the selection has no duplicates and no ids from outside the list. Without a
  // selection, undefined equals no count, so the result is false.
  const isWhole = selection?.length === lines.length
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        aria-disabled={Boolean(selection)}
        disabled={Boolean(selection)}
        onPress={() => navigate(Routes.shoppingListSearch, { skillId: skills?.activeSkills[0]?.skillId })}
        style={({ pressed }) => [styles.add, (pressed || selection) && styles.pale]}
      >
        <Plus size={20} color={colors.brandPrimary} />
        <Text
          maxFontSizeMultiplier={growth.mark}
          text={translate('tastara.shoppingListTab.addFoods')}
          style={styles.label}
        />
      </Pressable>
      {lines.length > 0 && !selection && (
        <Pressable
          accessibilityRole="button"
          aria-label={translate('tastara.shoppingListTab.deleteItemsConfirmation.title')}
          onPress={() => onSelect([])}
          style={({ pressed }) => [styles.trash, pressed && styles.pale]}
        >
          <Trash size={20} color={colors.brandPrimary} />
        </Pressable>
      )}
      {lines.length > 0 && selection && (
        <Pressable
          accessibilityRole="checkbox"
          aria-checked={isWhole}
          onPress={() => onSelect(isWhole ? [] : lines.map(({ id }) => id))}
          style={styles.all}
        >
          <Text
            maxFontSizeMultiplier={growth.mark}
            text={translate(`tastara.shoppingListTab.${isWhole ? 'deselectAll' : 'selectAll'}`)}
            style={styles.label}
          />
          <TickSquare isOn={isWhole} color={colors.errorPrimary} />
        </Pressable>
      )}
    </View>
  )
}

/** The box of a row; red where it chooses what is deleted. */
export const TickSquare = ({ isOn, color }: { isOn: boolean; color: string }) => (
  <View style={[styles.box, { borderColor: color }, isOn && { backgroundColor: color }]}>
    {isOn && <Check size={16} strokeWidth={3} color="#FFFFFF" />}
  </View>
)

/**
 * The components above read these only when they render, after the module has run. The styles
 * below read them at once, so this line has to stay ahead of them.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, paddingHorizontal: 20 },
  // The longer words give way first, so that the box beside the others stays on a small screen.
  add: { minHeight: 48, flexShrink: 3, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  pale: { opacity: 0.5 },
  label: { ...text.semibold.base, flexShrink: 1, color: colors.brandPrimary },
  trash: { width: 44, height: 44, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  all: { minHeight: 48, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { width: 22, height: 22, borderRadius: 4, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
})
