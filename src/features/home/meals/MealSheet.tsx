/*
 * Lays out a bottom sheet with a meal's picture and title in a row above the actions passed as
 * children. It holds no state: the caller opens and closes it through the ref and hears of its
 * closing through onDismiss.
 */
import type { ReactNode, RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { getImageUrl, type PictureSource } from '@/model/records'
import {
  AeroBottomSheetBackdrop,
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  Image,
  type SheetHandle,
  Text,
} from '@/ui'

interface MealSheetProps {
  sheet: RefObject<SheetHandle | null>
  /**
   * May be undefined, as the sheet stays mounted without a meal; title and picture are then read
   * as undefined. Only these two fields are needed, so meals of the path and of the plan both fit.
   */
  meal: { title: string; featureImage?: PictureSource } | undefined
  /** What was chosen still runs. */
  isBusy?: boolean
  onDismiss: () => void
  children: ReactNode
}

/** A sheet about one meal, which it shows above what can be done with it. */
export const MealSheet = ({ sheet, meal, isBusy, onDismiss, children }: MealSheetProps) => (
  <BottomSheetModal
    ref={sheet}
    accessibilityLabel={meal?.title}
    backdropComponent={AeroBottomSheetBackdrop}
    isHeld={isBusy}
    onDismiss={onDismiss}
  >
    <BottomSheetView style={styles.content}>
      <View style={styles.meal}>
        <Image uri={getImageUrl(meal?.featureImage, '?w=120&h=120')} style={styles.picture} />
        <Text accessibilityRole="header" numberOfLines={2} text={meal?.title} style={styles.title} />
      </View>
      <View style={styles.actions}>{children}</View>
    </BottomSheetView>
  </BottomSheetModal>
)

const { colors, text } = aeroTheme

/**
 * The actions stand in a row, where children with flex 1 get equal widths with 12 between them.
 */
const styles = StyleSheet.create({
  content: { padding: 20, gap: 24 },
  meal: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: {
    width: 56,
    height: 56,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundTertiary,
  },
  title: { ...text.bold.lg, flex: 1, color: colors.brandPrimary },
  actions: { flexDirection: 'row', gap: 12 },
})
