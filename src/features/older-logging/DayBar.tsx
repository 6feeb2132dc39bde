import { DatePill } from '@/common/logging/DatePill'
import type { DayBarProps } from './dayBarProps'

/** "03/05/2025" is the fifth of March, in both languages. */
const write = (calendarKey: string) => {
  const [year, month, day] = calendarKey.split('-')
  return [month, day, year].join('/')
}

export const DayBar = (props: DayBarProps) => <DatePill look="bar" show={write} {...props} />
