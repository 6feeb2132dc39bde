import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { TourStep } from '@/common/tours'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { aeroTheme, Calendar, monthAfter, Text, useShownMonth, weeksOf } from '@/ui'
import { setCalendarKey } from '../state'
import { type DayMark, dotting } from './dots'
import { type Logs, useNotes } from './useLogs'

export interface TrackerCalendarProps extends Pick<Logs, 'foodDays' | 'mealDays'> {
  /** In the order of the dots; has to stay the same list. */
  marks: readonly DayMark[]
  /** In the order of the legend. */
  legend?: readonly DayMark[]
  hasLineBelow?: boolean
  onTurn?: () => void
}

/** The month with everything logged in it. The day that the parent presses is the one that the tracker shows. */
export function TrackerCalendar(props: TrackerCalendarProps) {
  const { foodDays, mealDays, marks, legend = marks, hasLineBelow, onTurn } = props
  const dispatch = useAppDispatch()
  const day = useAppSelector(({ tracker }) => tracker.calendarKey)
  const [month, setMonth] = useShownMonth(day)
  useLanguage()

  // The first and the last week reach into the neighbouring months, which are also the next to be turned to.
  const shown = useNotes(month)
  const before = useNotes(monthAfter(month, -1))
  const after = useNotes(monthAfter(month))
  const dotsOf = useMemo(() => dotting(marks), [marks])
  const dots = useMemo(
    () =>
      dotsOf(weeksOf(month).flat(), {
        foodDays,
        mealDays,
        noteDays: [shown.noteDays, before.noteDays, after.noteDays],
      }),
    [dotsOf, month, foodDays, mealDays, shown.noteDays, before.noteDays, after.noteDays],
  )
  const choose = useMemo(() => (next: string) => void dispatch(setCalendarKey(next)), [dispatch])

  return (
    <View style={styles.column}>
      <TourStep step={2} total={3} text="walkthrough.tracker.calendar" placement="top">
        <Calendar
          day={day}
          onDayPress={choose}
          month={month}
          onMonthChange={(next) => {
            setMonth(next)
            onTurn?.()
          }}
          dots={dots}
          isLoading={shown.notes.state === 'loading'}
        />
      </TourStep>
      <View aria-hidden style={[styles.legend, hasLineBelow && styles.line]}>
        {legend.map(({ color, label }) => (
          <View key={label} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text tx={label} style={styles.label} />
          </View>
        ))}
      </View>
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  column: { gap: 12, paddingHorizontal: 20 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, paddingHorizontal: 10 },
  line: { paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: colors.borderPrimary },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { ...text.regular.sm, color: colors.brandPrimary },
})
