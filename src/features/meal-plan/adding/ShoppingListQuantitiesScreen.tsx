/*
 * Lists what was picked, lets the parent set an amount for each food or take things out, and then
 * puts the rest on the shopping list. The picked items live in the route's params, not in
 * component state: an edit or removal writes a new selectedItems through setParams, and the screen
 * renders from that. Going back to the search hands over the same array, so amounts survive
 * further picking. The saving itself is left to useAddPicked.
 */
import { useFocusEffect } from '@react-navigation/native'
import Pencil from 'lucide-react-native/icons/pencil'
import Plus from 'lucide-react-native/icons/plus'
import X from 'lucide-react-native/icons/x'
import { useCallback, useLayoutEffect } from 'react'
import { FlatList, Pressable, StyleSheet } from 'react-native'
import { LeftOut } from '@/common/reactions/LeftOut'
import { navigate, Routes, useNavigation, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { getUnitDisplayText, parseQuantityForPlural, type ShoppingListSelectedItem, textOfUnit } from '@/model/shopping'
import { onBack } from '@/platform'
import { AeroButton, aeroTheme, ErrorNote, Screen, Text } from '@/ui'
import { BottomPanel } from '../BottomPanel'
import { PageTitle } from '../PageTitle'
import { askForAmount } from '../shopping/EditQuantityBottomSheet'
import { PickedRow } from './PickedRow'
import { useAddPicked } from './useAddPicked'

/**
 * Fills in what a food has before anyone edits it: one of the default unit. The request built in
 * useAddToShoppingList falls back to the same two values, so the amount shown is the amount sent.
 * The defaults replace only undefined; an empty string would stay as it is.
 */
const withAmount = (item: ShoppingListSelectedItem) => {
  const { quantity = '1', unit = textOfUnit('unit') } = item
  return { ...item, amount: quantity, unit }
}

/** How much of each food that was picked is to be bought. */
export function ShoppingListQuantitiesScreen() {
  const { selectedItems: items, skillId } = useParams(Routes.shoppingListQuantities)
  const { setParams, setOptions } = useNavigation()
  // The rows and the button go by left, while edits and removals below work on the full items.
  // What is left out therefore stays in the params and isn't dropped by changing another row.
  const { left, leftOut, isAdding, failure, addPicked } = useAddPicked(items, skillId)
  useLanguage()

  // A new function comes with each change of items, and the focus effect below then registers it
  // anew. With a stale one, the back button would return to the search with the amounts from
  // before the last edit.
  const pickMore = useCallback(
    () => navigate(Routes.shoppingListSearch, { selectedItems: items, skillId }),
    [items, skillId],
  )
  // The amounts go along with every way back; a swipe would leave them here.
  useFocusEffect(useCallback(() => onBack(pickMore), [pickMore]))
  useLayoutEffect(() => setOptions({ gestureEnabled: false }), [setOptions])

  // Opens the amount sheet for one item, prefilled with its present or default amount. Only foods
  // get here, since the chip that calls it isn't drawn for meals.
  const edit = (edited: ShoppingListSelectedItem) =>
    askForAmount({
      item: withAmount(edited),
      onSave(quantity, unit) {
        // Replaces the edited item by id and leaves the others and their order alone. With a and b
        // in the list, saving '2' for b keeps a as the same object and gives b the quantity '2'.
        setParams({ selectedItems: items.map((item) => (item.id === edited.id ? { ...item, quantity, unit } : item)) })
        return true
      },
    })
  return (
    <Screen statusBarStyle="light" contentContainerStyle={styles.page}>
      <PageTitle isCentred title={translate('tastara.shoppingListQuantities.title')} onBack={pickMore} />
      <FlatList
        data={left}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <PickedRow
            item={item}
            lines={2}
            below={item.type === 'food' && <AmountChip item={item} onPress={() => edit(item)} />}
          >
            <Pressable
              accessibilityRole="button"
              aria-label={translate('spoken.remove', { name: item.title })}
              onPress={() => setParams({ selectedItems: items.filter(({ id }) => id !== item.id) })}
              style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
            >
              <X size={20} color={colors.brandPrimary} />
            </Pressable>
          </PickedRow>
        )}
        ListFooterComponent={
          <Pressable
            accessibilityRole="button"
            onPress={pickMore}
            style={({ pressed }) => [styles.add, pressed && styles.pressed]}
          >
            <Plus size={20} color={colors.brandPrimary} />
            <Text text="Add food" style={styles.label} />
          </Pressable>
        }
        contentContainerStyle={styles.list}
        style={styles.page}
      />
      <BottomPanel>
        <LeftOut things={leftOut} />
        {failure ? <ErrorNote text={failure} /> : null}
        <AeroButton
          text={translate('tastara.shoppingListQuantities.addFoods')}
          disabled={left.length === 0}
          loading={isAdding}
          onPress={addPicked}
        />
      </BottomPanel>
    </Screen>
  )
}

/**
 * Shows a food's amount below its title and opens the editor when pressed. The spoken label adds
 * the title, because the visible text alone wouldn't tell which food it belongs to.
 */
function AmountChip({ item, onPress }: { item: ShoppingListSelectedItem; onPress: () => void }) {
  const { amount, unit } = withAmount(item)
  // The amount is text, so it is parsed just to choose the unit's form, and is itself shown as it
  // was entered. Only the unit is lower-cased: '2' with a display text of 'Pieces' reads '2
  // pieces'.
  const shown = `${amount} ${getUnitDisplayText(unit, parseQuantityForPlural(amount)).toLowerCase()}`
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={`${item.title}: ${shown}`}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <Text text={shown} style={styles.amount} />
      <Pencil size={14} color={colors.brandPrimary} />
    </Pressable>
  )
}

const { colors, text } = aeroTheme

/**
 * One pressed style serves the remove button, the footer and the chip, so a change to it shows on
 * all three.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: 20, paddingBottom: 24 },
  pressed: { opacity: 0.6 },
  remove: { width: 48, height: 48, marginRight: -14, alignItems: 'center', justifyContent: 'center' },
  chip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginLeft: 60,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: colors.backgroundTertiary,
  },
  amount: { ...text.regular.sm, color: colors.brandPrimary },
  add: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { ...text.semibold.base, color: colors.brandPrimary },
})
