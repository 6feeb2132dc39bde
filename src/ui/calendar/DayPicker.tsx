import { Calendar, useShownMonth } from './Calendar'

interface DayPickerProps {
  /** "yyyy-MM-dd". */
  day: string
  onDayPress: (day: string) => void
}

/** A calendar that is there for nothing but a day. */
export function DayPicker({ day, onDayPress }: DayPickerProps) {
  const [month, setMonth] = useShownMonth(day)
  return <Calendar day={day} onDayPress={onDayPress} month={month} onMonthChange={setMonth} />
}
