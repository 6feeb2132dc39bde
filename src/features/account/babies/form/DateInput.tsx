import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { getLongDate, translate, useLanguage } from '@/i18n'
import { DatePicker } from '@/platform'
import { aeroTheme, Text, typography } from '@/ui'

interface DateInputProps {
  label: string
  value?: Date
  onConfirm: (date: Date) => void
  minimumDate: Date
  maximumDate: Date
}

export const DateInput = ({ label, value, onConfirm, ...bounds }: DateInputProps) => {
  const [isPicking, setIsPicking] = useState(false)
  const language = useLanguage()
  const shown = value ? getLongDate(value, language) : translate('common.selectDate')
  return (
    <View>
      <Text text={label} style={styles.label} />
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
    </View>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  label: { ...text.regular.sm, color: colors.brandPrimary, marginBottom: 4 },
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
  empty: { color: colors.backgroundAlternativeTertiary },
})
