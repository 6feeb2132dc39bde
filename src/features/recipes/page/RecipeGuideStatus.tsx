/*
 * Shows the mark a recipe has in one week of the guide as a pill, and changes it through a sheet
 * with two choices. The mark is read from the store and written by dispatching, with no copy kept
 * here, so the pill changes once the store does.
 */
import Check from 'lucide-react-native/icons/check'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import Minus from 'lucide-react-native/icons/minus'
import { Pressable, StyleSheet } from 'react-native'
import { ActionBottomSheet } from '@/common/actions/ActionBottomSheet'
import { type GuidedRecipe, recipeStatusSelector, trackRecipe } from '@/common/weeklyGuide'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, getColor, Text, useBottomSheetModalRef } from '@/ui'

const { colors, text } = aeroTheme

/**
 * Keyed by the stored status, with 'none' for a recipe without a mark; a new status needs an entry
 * here, or the pill has no look to take.
 */
const looks = {
  none: { label: 'guide.markRecipeAs', Icon: undefined, ground: '#E3E3E3', ink: '#424242' },
  cooked: { label: 'guide.done', Icon: Check, ground: colors.successTertiary, ink: getColor('success-secondary') },
  skipped: { label: 'guide.skipped', Icon: Minus, ground: '#E3E3E3', ink: '#424242' },
} as const

/** Whether a meal of the weekly guide was cooked or skipped in its week. */
export function RecipeGuideStatus({ recipeId, weekId }: { recipeId: string; weekId: string }) {
  const dispatch = useAppDispatch()
  const identifier = useAppSelector(selectActiveBabyId)
  // Both ids have to match, so a mark from one week doesn't show for the same recipe in another.
  // Selecting the status alone, a string, spares a redraw when other marks in the list change.
  const status = useAppSelector(
    (state) => recipeStatusSelector(state).find((mark) => mark.recipeId === recipeId && mark.weekId === weekId)?.status,
  )
  const sheet = useBottomSheetModalRef()
  useLanguage()
  // Returns the handler for one choice. The status sent is that of the row: with 'cooked' stored
  // the row is titled as unmarking, and a press sends 'cooked' again.
  const mark = (next: GuidedRecipe['status']) => () =>
    void dispatch(trackRecipe({ identifier, recipe: { recipeId, weekId, status: next } }))

  const { label, Icon, ground, ink } = looks[status ?? 'none']
  return (
    <>
      <Pressable
        accessibilityRole="button"
        hitSlop={8}
        onPress={() => sheet.current?.present()}
        style={({ pressed }) => [styles.pill, { backgroundColor: ground }, pressed && styles.pressed]}
      >
        {Icon && <Icon size={12} color={ink} />}
        <Text tx={label} style={[styles.label, { color: ink }]} />
        <ChevronDown size={12} color={ink} />
      </Pressable>
      <ActionBottomSheet
        sheet={sheet}
        items={[
          {
            title: translate(status === 'cooked' ? 'guide.unmarkAsCooked' : 'guide.markAsCooked'),
            icon: Check,
            onPress: mark('cooked'),
          },
          {
            title: translate(status === 'skipped' ? 'guide.unskipRecipe' : 'guide.skipRecipe'),
            icon: Minus,
            onPress: mark('skipped'),
          },
        ]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 14,
  },
  pressed: { opacity: 0.8 },
  label: text.regular.xs,
})
