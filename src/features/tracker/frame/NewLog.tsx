import CookingPot from 'lucide-react-native/icons/cooking-pot'
import NotebookText from 'lucide-react-native/icons/notebook-text'
import Plus from 'lucide-react-native/icons/plus'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import {
  AeroBottomSheetBackdrop,
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  Text,
  Tooltip,
  TooltipContent,
  useBottomSheetModalRef,
  useWalkthroughContext,
} from '@/ui'
import { Carrot } from '../Carrot'

const { colors, text } = aeroTheme

const kinds = [
  { type: 'food', label: 'tastara.tracker.food', Icon: Carrot, route: Routes.trackerSelectDateV3 },
  { type: 'meal', label: 'tastara.tracker.meal', Icon: CookingPot, route: Routes.trackerSelectDateMealV3 },
  { type: 'notes', label: 'tastara.tracker.notes', Icon: NotebookText, route: Routes.trackerSelectDateNoteV3 },
  {
    type: 'allergic_reaction',
    label: 'tastara.tracker.allergicReaction',
    Icon: TriangleAlert,
    route: Routes.trackerSelectDateV3,
  },
] as const

/** The plus sign over the tracker, and the sheet that asks what is to be logged. */
export function NewLog() {
  const { activeTooltip, setActiveTooltip, handleClose } = useWalkthroughContext()
  const sheet = useBottomSheetModalRef()
  useLanguage()

  const open = () => {
    trackPostHog('tracker_floating_button_clicked')
    sheet.current?.present()
  }
  const choose = ({ type, route }: (typeof kinds)[number]) => {
    trackPostHog('tracker_new_log_clicked', { type })
    navigate(route)
    sheet.current?.dismiss()
  }

  return (
    <>
      <Tooltip
        isVisible={activeTooltip === 1}
        placement="top"
        style={styles.place}
        onClose={handleClose}
        content={
          <TooltipContent
            text={translate('walkthrough.tracker.button')}
            position={1}
            total={3}
            buttonText={translate('walkthrough.next')}
            onButtonPress={() => setActiveTooltip(2)}
            onClose={handleClose}
          />
        }
      >
        <Pressable
          accessibilityRole="button"
          aria-label={translate('tastara.tracker.newLog')}
          onPress={open}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Plus size={28} color="#FFFFFF" />
        </Pressable>
      </Tooltip>
      <BottomSheetModal
        ref={sheet}
        accessibilityLabel={translate('tastara.tracker.newLog')}
        backdropComponent={AeroBottomSheetBackdrop}
      >
        <BottomSheetView style={styles.sheet}>
          <Text accessibilityRole="header" tx="tastara.tracker.newLog" style={styles.title} />
          {kinds.map((kind) => (
            <Pressable
              key={kind.type}
              accessibilityRole="button"
              onPress={() => choose(kind)}
              style={({ pressed }) => [styles.kind, pressed && styles.pressed]}
            >
              <View style={styles.icon}>
                <kind.Icon size={22} color={colors.brandPrimary} />
              </View>
              <Text tx={kind.label} style={styles.label} />
            </Pressable>
          ))}
        </BottomSheetView>
      </BottomSheetModal>
    </>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 20, bottom: 20 },
  button: {
    width: 56,
    height: 56,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandPrimary,
    boxShadow: '0 4px 12px rgba(29, 32, 45, 0.3)',
  },
  pressed: { opacity: 0.8 },
  sheet: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 40, gap: 4 },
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
