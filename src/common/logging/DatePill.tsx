/*
 * Shows a day as a button and opens a date picker to change it. Days travel as calendar keys: the
 * key becomes a date for the picker, and the picked date becomes a key again before it reaches
 * `onChange`. The only state held here is whether the picker is open; the chosen day belongs to
 * the parent.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { dateOfCalendarKey, getCalendarKey } from '@/model/days'
import { DatePicker } from '@/platform'
import { aeroTheme, Text } from '@/ui'
import { englishDate } from './englishDates'

interface DatePillProps {
  /** Today when none is chosen. */
  calendarKey: string | null
  /**
   * Called with a picked day only. The day shown for a null `calendarKey` is not reported, so a
   * parent that keeps null has to take it as today too.
   */
  onChange: (calendarKey: string) => void
  /**
   * Puts the key into words, for the visible text as well as for the spoken label.
   */
  show?: (calendarKey: string) => string
  /** In forms it is a band across the page. */
  look?: 'pill' | 'bar'
  /**
   * Keeps the button from opening the picker; the day stays readable.
   */
  disabled?: boolean
}

/** The day under which something is logged. */
export function DatePill({ calendarKey, onChange, show = englishDate, look = 'pill', disabled }: DatePillProps) {
  const [isPicking, setIsPicking] = useState(false)
  const language = useLanguage()
  // Worked out on each render while the key is null, so a render after midnight shows the new day.
  const day = calendarKey ?? getCalendarKey()
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-label={`${translate('tastara.tracker.chooseADay')}: ${show(day)}`}
        disabled={disabled}
        onPress={() => setIsPicking(true)}
        style={({ pressed }) => [styles.day, styles[look], pressed && styles.pressed]}
      >
        <CalendarDays size={18} color={colors.brandPrimary} />
        <Text text={show(day)} style={styles.text} />
      </Pressable>
      <DatePicker
        isOpen={isPicking}
        value={dateOfCalendarKey(day)}
        locale={language === 'es' ? 'es-ES' : 'en-US'}
        title={translate('tastara.tracker.chooseADay')}
        doneLabel={translate('common.confirm')}
        cancelLabel={translate('common.cancel')}
        onChange={(date) => onChange(getCalendarKey(date))}
        onClose={() => setIsPicking(false)}
      />
    </>
  )
}

const { colors, text } = aeroTheme

/**
 * `look` is used as a key into these styles, so `pill` and `bar` must keep the names of its two
 * values.
 */
const styles = StyleSheet.create({
  day: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  pill: { alignSelf: 'flex-start', borderWidth: 1, borderRadius: 22, borderColor: colors.borderPrimary },
  bar: { justifyContent: 'center', backgroundColor: colors.backgroundTertiary },
  pressed: { opacity: 0.6 },
  text: { ...text.semibold.base, color: colors.brandPrimary },
})
