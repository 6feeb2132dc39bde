/*
 * Wraps any content in a bottom sheet that scrolls and has a close button. The caller holds the
 * ref and opens the sheet through it; the cross dismisses it through the same ref.
 */
import X from 'lucide-react-native/icons/x'
import type { ReactNode, RefObject } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme, BottomSheetModal, BottomSheetView, type SheetHandle, SheetScrollArea } from '@/ui'

interface ClosableSheetProps {
  /**
   * Must be the ref of this very sheet, as the cross uses it too; while it is null, pressing the
   * cross does nothing.
   */
  ref: RefObject<SheetHandle | null>
  accessibilityLabel: string
  /** However the parent closed it. */
  onDismiss?: () => void
  children: ReactNode
}

/** A sheet of text with a cross in its corner. */
export const ClosableSheet = ({ ref, children, ...sheet }: ClosableSheetProps) => (
  <BottomSheetModal ref={ref} {...sheet}>
    <BottomSheetView style={styles.sheet}>
      <Pressable
        accessibilityRole="button"
        aria-label={translate('spoken.close')}
        onPress={() => ref.current?.dismiss()}
        style={styles.cross}
      >
        <X size={16} color={aeroTheme.colors.iconPrimary} />
      </Pressable>
      <SheetScrollArea style={styles.text} contentContainerStyle={styles.content}>
        {children}
      </SheetScrollArea>
    </BottomSheetView>
  </BottomSheetModal>
)

/**
 * The cross lies over the scrolling text, so zIndex keeps it on top and able to take presses.
 * flexShrink lets long text scroll within the sheet instead of growing past it.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 200 },
  text: { flexShrink: 1 },
  content: { paddingTop: 32, paddingHorizontal: 24, gap: 12 },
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
})
