/*
 * Pairs a bar that shows the chosen date with a picker that the bar opens. The date itself lives
 * with the parent: the picker reports to `onConfirm`, and the bar changes once a new `value` comes
 * back. Only whether the picker is open is kept here, and the picker's `onClose` resets it.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { getLongDate, translate, useLanguage } from '@/i18n'
import { DatePicker } from '@/platform'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { colors as palette } from '../tokens/colors'
import { typography } from '../tokens/typography'

interface DateFieldProps {
  /** What the date is about. */
  label: string
  /**
   * Left out while nothing is chosen: the bar then shows the prompt in its paler style, and the
   * picker is given the current moment to start from.
   */
  value?: Date
  onConfirm: (date: Date) => void
  /**
   * Both bounds go to the picker alone; a `value` outside them is still shown in the bar.
   */
  minimumDate?: Date
  maximumDate?: Date
}

/** Shows a date in full and lets the parent choose another. */
export const DateField = ({ label, value, onConfirm, ...bounds }: DateFieldProps) => {
  const [isPicking, setIsPicking] = useState(false)
  const language = useLanguage()
  // Also spoken after the label, so that a screen reader hears the field and its state together.
  const shown = value ? getLongDate(value, language) : translate('common.selectDate')
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-label={`${label}: ${shown}`}
        onPress={() => setIsPicking(true)}
        style={styles.bar}
      >
        <Text text={shown} style={[styles.text, !value && styles.empty]} />
        <ChevronDown size={24} color={colors.brandPrimary} />
      </Pressable>
      <DatePicker
        {...bounds}
        isOpen={isPicking}
        value={value ?? new Date()}
        locale={language === 'es' ? 'es-ES' : 'en-US'}
        title={label}
        doneLabel={translate('common.confirm')}
        cancelLabel={translate('common.cancel')}
        onChange={onConfirm}
        onClose={() => setIsPicking(false)}
      />
    </>
  )
}

/**
 * The bar's colours come from the theme; `palette` serves only the prompt.
 */
const { colors } = aeroTheme
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
  },
  text: { flex: 1, fontFamily: typography.primary.medium, fontSize: 16, color: colors.brandPrimary },
  empty: { color: palette.tint },
})
