import { differenceInMonths } from 'date-fns/differenceInMonths'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { calendarNames } from './calendarNames'
import { i18n, type Language } from './language'
import { readDay } from './readDay'
import { translate } from './translate'

const toDate = (date: Date | string) => (typeof date === 'string' ? readDay(date) : date)

/** Whether a text is an ISO 8601 date, with or without a time. */
export function isISODate(text: string | null | undefined): text is string {
  return !!text && /^\d{4}-\d{2}-\d{2}/.test(text) && isValid(parseISO(text))
}

/** A date that can't be read has no month; what shows it must ask `isISODate` first. */
function monthName(date: Date, language: Language): string {
  const name = calendarNames[language].months[date.getMonth()]
  if (!name) throw new RangeError('Invalid date')
  return name
}

/** The day of a log in a list: "Mar 5", "5 mar". */
export function getLogDay(day: Date | string, language: Language = i18n.locale): string {
  const date = toDate(day)
  const month = monthName(date, language).slice(0, 3)
  return language === 'es' ? `${date.getDate()} ${month}` : `${month} ${date.getDate()}`
}

/** A day with its year: "Mar 5, 2025", "5 mar 2025". */
export function getFormattedDate(day: Date | string, language: Language = i18n.locale): string {
  const date = toDate(day)
  return `${getLogDay(date, language)}${language === 'es' ? '' : ','} ${date.getFullYear()}`
}

/** A birth date in full: "March 5, 2025", "5 de marzo de 2025". */
export function getLongDate(day: Date | string, language: Language = i18n.locale): string {
  const date = toDate(day)
  const month = monthName(date, language)
  return language === 'es'
    ? `${date.getDate()} de ${month} de ${date.getFullYear()}`
    : `${month} ${date.getDate()}, ${date.getFullYear()}`
}

/** An age in whole months: "Less than a month", "1 month", "14 months". */
export function getMonthsPhrase(months: number): string {
  if (months < 1) return translate('tastara.onboardingV3.summary.lessThanAMonthOld')
  if (months === 1) return translate('tastara.onboardingV3.summary.monthOldSingular')
  return translate('tastara.onboardingV3.summary.monthOldPlural', { age: months })
}

/** A baby's age for the line under its name. The birth date may be a due date still ahead. */
export function getAgePhrase(birthDate: Date | string): string {
  const date = toDate(birthDate)
  const now = new Date()
  if (date > now) return translate('common.onTheWay')
  const months = differenceInMonths(now, date)
  return months < 24 ? getMonthsPhrase(months) : `${Math.floor(months / 12)} ${translate('common.years')}`
}
