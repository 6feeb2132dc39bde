import { DatePill } from '@/common/logging/DatePill'
import { useLanguage } from '@/i18n'
import type { DayBarProps } from './dayBarProps'

/** "03/05/2025" is the fifth of March in English, and the third of May in Spanish. */
export function DayBar(props: DayBarProps) {
  const language = useLanguage()
  const write = (calendarKey: string) => {
    const [year, month, day] = calendarKey.split('-')
    return (language === 'es' ? [day, month, year] : [month, day, year]).join('/')
  }
  return <DatePill look="bar" show={write} {...props} />
}
