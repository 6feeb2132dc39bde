/*
 * Shows a title and a few explaining blocks in a bottom sheet, with every text taken from the
 * translations. It keeps no open state of its own: the caller owns the ref and presents the sheet
 * through it, so the sheet has to be mounted by then.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import {
  AeroBottomSheetBackdrop,
  aeroTheme,
  BottomSheetModal,
  BottomSheetScrollView,
  type SheetHandle,
  Text,
} from '@/ui'

const { colors, text } = aeroTheme
/**
 * Each name is part of two translation keys: first leads to firstTitle and firstDescription. A
 * further block needs both texts, and as const keeps the names literal, so the keys do not widen
 * to string.
 */
const blocks = ['first', 'second', 'third'] as const

/** Explains what stands beside a food's title. */
export function FoodInfoBottomSheet({ sheet }: { sheet: RefObject<SheetHandle | null> }) {
  // The accessibility label is worked out while drawing, so a new language reaches it only with a
  // redraw.
  useLanguage()
  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel={translate('tastara.foodDetailsScreen.foodInfo.title')}
      backdropComponent={AeroBottomSheetBackdrop}
    >
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <Text tx="tastara.foodDetailsScreen.foodInfo.title" accessibilityRole="header" style={styles.title} />
        {blocks.map((block) => (
          <View key={block} style={styles.block}>
            <Text tx={`tastara.foodDetailsScreen.foodInfo.content.${block}Title`} style={styles.heading} />
            <Text tx={`tastara.foodDetailsScreen.foodInfo.content.${block}Description`} style={styles.description} />
          </View>
        ))}
      </BottomSheetScrollView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingHorizontal: 24, gap: 16 },
  title: { ...text.bold['2xl'], fontSize: 24, textAlign: 'center', color: colors.brandPrimary },
  block: { gap: 8 },
  heading: { ...text.semibold.base, color: colors.brandPrimary },
  description: { ...text.regular.base, color: colors.textLighter },
})
