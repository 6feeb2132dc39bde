/*
 * Draws one line of the shopping list with its picture, amount, meal and box. It keeps no state
 * and reports presses through callbacks that take the line or its id, so one set of functions
 * serves all rows and memo can spare those whose props are unchanged. While a change is pending,
 * the swipe, the text and the box are all disabled and a spinner replaces the box.
 */
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import { memo } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import type { ShoppingListLine } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { amountOfLine } from '@/model/shopping'
import { aeroTheme, isTextLarge, RightActions, SwipeRow, Text } from '@/ui'
import { ItemPicture } from '../ItemPicture'
import { TickSquare } from './ListActions'

interface ShoppingRowProps {
  line: ShoppingListLine
  isChecked: boolean
  /** Whether it is to be deleted; absent while the parent isn't picking lines to delete. */
  isSelected?: boolean
  /** The service hasn't answered yet. */
  isChanging: boolean
  /**
   * The flag is the tick of the shopping, even while the box shows whether the line is picked for
   * deletion.
   */
  onBoxPress: (id: string, isChecked: boolean) => void
  onEdit: (line: ShoppingListLine) => void
  onDelete: (line: ShoppingListLine) => void
}

/**
 * Stands in mealId or meal where no single meal can be named. Such a line gets the picture of a
 * food and the text for having no meal.
 */
const VARIOUS = 'various'

/** Something to buy: a press on the text changes how much, one on the box ticks it, a swipe shows the rest. */
export const ShoppingRow = memo(function ShoppingRow(props: ShoppingRowProps) {
  const { line, isChecked, isSelected, isChanging, onBoxPress, onEdit, onDelete } = props
  const { id, title, meal, mealId, foodId, image } = line
  useLanguage()
  // False counts as picking too: the line could be picked but isn't. Only undefined means ordinary
  // shopping, with swiping allowed and the box in the brand colour.
  const isSelecting = isSelected !== undefined
  // Decides the kind of picture, and with foodId its shape. A line with a meal and no foodId gets
  // a meal picture that isn't round; with a foodId as well it is round. A line without a meal, or
  // with the mealId "various", gets a round food picture.
  const isOfMeal = Boolean(mealId) && mealId !== VARIOUS
  // While picking, false has to win over the tick: a ticked line that isn't picked shows an empty
  // box. With || in place of ?? it would look as if it were about to be deleted.
  const isOn = isSelected ?? isChecked
  return (
    <SwipeRow
      isEnabled={!isSelecting && !isChanging}
      actions={<RightActions entry={line} name={title} onEdit={onEdit} onDelete={onDelete} />}
    >
      <View style={[styles.row, isChanging && styles.changing]}>
        <ItemPicture size={44} kind={isOfMeal ? 'meal' : 'food'} uri={image} isRound={!isOfMeal || Boolean(foodId)} />
        <Pressable accessibilityRole="button" disabled={isChanging} onPress={() => onEdit(line)} style={styles.texts}>
          <Text numberOfLines={1} text={title} style={[styles.title, isChecked && styles.done]} />
          <Text numberOfLines={1} text={amountOfLine(line)} style={styles.text} />
          <View style={styles.meal}>
            <CookingPot size={14} color={colors.textLighter} />
            <Text
              numberOfLines={isTextLarge() ? 2 : 1}
              text={meal && meal !== VARIOUS ? meal : translate('tastara.shoppingListTab.itemDetails.noMeal')}
              style={[styles.text, styles.mealName]}
            />
          </View>
        </Pressable>
        <Pressable
          accessibilityRole="checkbox"
          aria-label={title}
          aria-checked={isOn}
          aria-busy={isChanging}
          disabled={isChanging}
          onPress={() => onBoxPress(id, isChecked)}
          style={styles.tick}
        >
          {isChanging ? (
            <ActivityIndicator size="small" color={colors.brandPrimary} />
          ) : (
            <TickSquare isOn={isOn} color={isSelecting ? colors.errorPrimary : colors.brandPrimary} />
          )}
        </Pressable>
      </View>
    </SwipeRow>
  )
})

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 20,
    backgroundColor: colors.backgroundPrimary,
  },
  changing: { opacity: 0.6 },
  texts: { flex: 1, paddingVertical: 10 },
  title: { ...text.semibold.base, color: colors.brandPrimary },
  done: { color: colors.textLighter },
  text: { ...text.regular.sm, color: colors.textLighter },
  meal: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mealName: { flexShrink: 1 },
  // As wide as a thumb, up to the edge of the screen.
  tick: { alignSelf: 'stretch', minWidth: 62, alignItems: 'center', justifyContent: 'center' },
})
