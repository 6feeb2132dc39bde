/*
 * Draws a row of a back button, a title of at most two lines and whatever the caller adds at the
 * right. A centred title is balanced by an empty box opposite the button.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { goBack } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

interface PageTitleProps {
  title: string
  /** Goes back when absent. */
  onBack?: () => void
  /**
   * The box is 24 wide like the arrow, with the same gap of 8, so the title's middle is that of
   * the row. Children come after it and would shift the title to the left.
   */
  isCentred?: boolean
  /** At the right. */
  children?: ReactNode
}

/** The way back and the name of a page that has no header of its navigator. */
export function PageTitle({ title, onBack = goBack, isCentred = false, children }: PageTitleProps) {
  // Called without using its value, for the spoken label that translate gives below.
  useLanguage()
  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="button" aria-label={translate('spoken.back')} hitSlop={16} onPress={onBack}>
        <ChevronLeft size={24} color={colors.brandPrimary} />
      </Pressable>
      <Text
        accessibilityRole="header"
        numberOfLines={2}
        text={title}
        style={[styles.title, isCentred && styles.centred]}
      />
      {isCentred && <View style={styles.balance} />}
      {children}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 20, marginBottom: 16 },
  title: { ...text.semibold['3xl'], fontSize: 25, flex: 1, color: colors.brandPrimary },
  centred: { textAlign: 'center' },
  balance: { width: 24 },
})
