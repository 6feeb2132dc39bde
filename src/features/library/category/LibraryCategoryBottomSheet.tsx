/*
 * Draws the sheet in which kinds of content are ticked, with a button to apply the ticks and one
 * to clear them. It keeps no state: the ticks come in as props, each press goes out through a
 * callback, and the new list returns with the next render. Only the cross acts on the sheet
 * directly, and closing that way applies nothing.
 */
import type { RefObject } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { AeroBottomSheet, AeroButton, aeroTheme, SheetCross, type SheetHandle, Text } from '@/ui'
import { TickBox } from '@/ui/selection/TickBox'
import { CONTENT_CATEGORIES, type ContentCategory } from './contentCategory'

interface LibraryCategoryBottomSheetProps {
  /**
   * Owned by the caller, which opens the sheet through it. It may hold null, hence the optional
   * call on the cross.
   */
  sheet: RefObject<SheetHandle | null>
  /** What is ticked, which isn't in force before it is applied. */
  selectedCategories: readonly ContentCategory[]
  onToggleCategory: (category: ContentCategory) => void
  /**
   * The library screen's handler empties the ticks and the filter in force together, and leaves
   * the sheet open.
   */
  onClearAllFilters: () => void
  onApplyFilters: () => void
}

/** Asks what kinds of content a category should show. */
export function LibraryCategoryBottomSheet(props: LibraryCategoryBottomSheetProps) {
  const { sheet, selectedCategories, onToggleCategory, onClearAllFilters, onApplyFilters } = props
  // Two ticks give the apply label the ending "(2)"; none give the bare label and disable
  // clearing. Applying stays possible with none ticked, which lifts a filter in force.
  const count = selectedCategories.length
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet}
      title={translate('library.filterBy')}
      customHeader={<SheetCross onPress={() => sheet.current?.dismiss()} />}
      bottomSheetActions={
        <>
          <AeroButton text={translate('common.apply') + (count ? ` (${count})` : '')} onPress={onApplyFilters} />
          <AeroButton
            variant="secondary"
            text={translate('library.clearFilter')}
            disabled={count === 0}
            onPress={onClearAllFilters}
          />
        </>
      }
    >
      {CONTENT_CATEGORIES.map((category) => (
        <Pressable
          key={category}
          accessibilityRole="checkbox"
          aria-checked={selectedCategories.includes(category)}
          onPress={() => onToggleCategory(category)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <TickBox isChosen={selectedCategories.includes(category)} />
          <Text tx={`library.filterCategories.${category}`} style={styles.label} />
        </Pressable>
      ))}
    </AeroBottomSheet>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  label: { ...text.regular.base, flex: 1, color: colors.textDarker },
})
