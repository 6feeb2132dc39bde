import X from 'lucide-react-native/icons/x'
import type { RefObject } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, BottomSheetModal, BottomSheetView, type SheetHandle, Text } from '@/ui'

interface FoodsDisclaimerSheetProps {
  ref: RefObject<SheetHandle | null>
  /** However the parent closed it. */
  onClose: () => void
}

/** Says once that not every food suits every age. */
export function FoodsDisclaimerSheet({ ref, onClose }: FoodsDisclaimerSheetProps) {
  useLanguage()
  return (
    <BottomSheetModal ref={ref} accessibilityLabel={translate('common.important')} onDismiss={onClose}>
      <BottomSheetView style={styles.content}>
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.close')}
          onPress={() => ref.current?.dismiss()}
          style={styles.cross}
        >
          <X size={16} color={aeroTheme.colors.iconPrimary} />
        </Pressable>
        <Text accessibilityRole="header" variant="title2Emphasized" tx="common.important" />
        <Text tx="common.safeFood" style={styles.body} />
      </BottomSheetView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { minHeight: 200, paddingTop: 32, paddingHorizontal: 24, paddingBottom: 32, gap: 12 },
  cross: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
  body: { ...aeroTheme.text.regular.base, color: aeroTheme.colors.textLighter },
})
