/*
 * Draws a floating plus button, the first of three tour steps, and the bottom sheet it opens. The
 * sheet is presented and dismissed through a ref, so no open state is held here and neither step
 * needs a render. What can be logged, the wording, the colour and the effects come in as props,
 * which keeps navigation and reporting out of this component.
 */
import Plus from 'lucide-react-native/icons/plus'
import type { ComponentType } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { TourStep } from '@/common/tours'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import {
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  DarkBackdrop,
  Standing,
  Text,
  useBottomSheetModalRef,
} from '@/ui'

const { colors, text } = aeroTheme

export interface NewLogProps {
  /** Above the kinds. */
  title: TranslationKey
  /**
   * Shown in the given order. The label is also the React key of its row, so two kinds in one list
   * must not share it.
   */
  kinds: readonly { label: TranslationKey; Icon: ComponentType<{ size: number; color: string }>; begin: () => void }[]
  /** Of the plus sign's button. */
  color: string
  /**
   * Runs on each press of the plus sign, before the sheet is presented; if it throws, the sheet
   * stays shut.
   */
  onOpen?: () => void
}

/** The plus sign over the tracker, and the sheet that asks what is to be logged. */
export function NewLog({ title, kinds, color, onOpen }: NewLogProps) {
  const sheet = useBottomSheetModalRef()
  useLanguage()

  const open = () => {
    onOpen?.()
    sheet.current?.present()
  }

  return (
    <>
      <TourStep step={1} total={3} text="walkthrough.tracker.button" placement="top" style={styles.place}>
        <Standing>
          <Pressable
            accessibilityRole="button"
            aria-label={translate('tastara.tracker.newLog')}
            onPress={open}
            style={({ pressed }) => [styles.button, { backgroundColor: color }, pressed && styles.pressed]}
          >
            <Plus size={24} color="#FFFFFF" />
          </Pressable>
        </Standing>
      </TourStep>
      <BottomSheetModal ref={sheet} accessibilityLabel={translate(title)} backdropComponent={DarkBackdrop}>
        <BottomSheetView style={styles.sheet}>
          <Text accessibilityRole="header" tx={title} style={styles.title} />
          {kinds.map(({ label, Icon, begin }) => (
            <Pressable
              key={label}
              accessibilityRole="button"
              onPress={() => {
                // Comes before the dismissal, so that what it starts is under way when the sheet
                // is told to close. A throw here leaves the sheet open.
                begin()
                sheet.current?.dismiss()
              }}
              style={({ pressed }) => [styles.kind, pressed && styles.pressed]}
            >
              <View style={styles.icon}>
                <Icon size={24} color={colors.brandPrimary} />
              </View>
              <Text tx={label} style={styles.label} />
            </Pressable>
          ))}
        </BottomSheetView>
      </BottomSheetModal>
    </>
  )
}

/**
 * The button is placed absolutely and takes no room from the page. At 60 high and 16 from the
 * bottom it reaches up to 76, so a list beneath needs more than that as space at its end for the
 * last row to scroll clear.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom: 16 },
  button: {
    width: 60,
    height: 60,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 4px 12px rgba(29, 32, 45, 0.3)',
  },
  pressed: { opacity: 0.8 },
  sheet: { paddingHorizontal: 20, paddingTop: 24, gap: 4 },
  title: { ...text.semibold.xl, marginBottom: 8, color: colors.brandPrimary },
  kind: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: {
    width: 44,
    height: 44,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
  },
  label: { ...text.regular.lg, color: colors.brandPrimary },
})
