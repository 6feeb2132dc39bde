/*
 * Shows the day of a log as a button on a coloured bar. The calendar key is turned into a date for
 * the button, and a picked date back into a key for the caller, who holds the value and passes it
 * in again.
 */
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { dateOfCalendarKey, getCalendarKey } from '@/model/days'
import { DateButton } from '@/platform/dialogs/DateButton'
import { aeroTheme } from '@/ui'
import type { DayBarProps } from './dayBarProps'

export function DayBar({ calendarKey, disabled, onChange }: DayBarProps) {
  const language = useLanguage()
  return (
    <View style={styles.bar}>
      <DateButton
        label={translate('tastara.tracker.chooseADay')}
        value={dateOfCalendarKey(calendarKey)}
        locale={language === 'es' ? 'es_ES' : 'en_US'}
        disabled={disabled}
        onChange={(date) => onChange(getCalendarKey(date))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingBottom: 12, backgroundColor: aeroTheme.colors.brandPrimary },
})
