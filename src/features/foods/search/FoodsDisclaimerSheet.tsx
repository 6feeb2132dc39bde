/*
 * Puts the disclaimer's heading and text into a closable sheet. It keeps no state: the owner
 * presents it through the ref and learns of its closing from onClose.
 */
import type { RefObject } from 'react'
import { StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, type SheetHandle, Text } from '@/ui'
import { ClosableSheet } from '../ClosableSheet'

interface FoodsDisclaimerSheetProps {
  /**
   * Arrives as an ordinary prop, without forwardRef, and is null until the sheet is mounted.
   */
  ref: RefObject<SheetHandle | null>
  /** However the parent closed it. */
  onClose: () => void
}

/** Says once that not every food suits every age. */
export function FoodsDisclaimerSheet({ ref, onClose }: FoodsDisclaimerSheetProps) {
  useLanguage()
  return (
    <ClosableSheet ref={ref} accessibilityLabel={translate('common.important')} onDismiss={onClose}>
      <Text accessibilityRole="header" variant="title2Emphasized" tx="common.important" />
      <Text tx="common.safeFood" style={styles.body} />
    </ClosableSheet>
  )
}

const styles = StyleSheet.create({
  body: { ...aeroTheme.text.regular.base, color: aeroTheme.colors.textLighter },
})
