import { differenceInMonths } from 'date-fns/differenceInMonths'
import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { es } from 'date-fns/locale/es'
import { parseISO } from 'date-fns/parseISO'
import { i18n, type Language } from './language'
import { readDay } from './readDay'
import { translate } from './translate'

const toDate = (date: Date | string) => (typeof date === 'string' ? readDay(date) : date)

/** Whether a text is an ISO 8601 date, with or without a time. */
export function isISODate(text: string | null | undefined): text is string {
  return !!text && /^\d{4}-\d{2}-\d{2}/.test(text) && isValid(parseISO(text))
}

/** A day in the language in force: "Mar 5, 2025", "5 mar 2025". */
export function getFormattedDate(date: Date | string): string {
  return i18n.locale === 'es' ? format(toDate(date), 'd MMM yyyy', { locale: es }) : format(toDate(date), 'MMM d, yyyy')
}

/** The day of a log in a list: "Mar 5", "5 mar". */
export function getLogDay(day: Date | string): string {
  return i18n.locale === 'es' ? format(toDate(day), 'd MMM', { locale: es }) : format(toDate(day), 'MMM d')
}

/** A birth date in full: "March 5, 2025", "5 de marzo de 2025". */
export function getLongDate(date: Date | string, language: Language = i18n.locale): string {
  return language === 'es'
    ? format(toDate(date), "d 'de' MMMM 'de' yyyy", { locale: es })
    : format(toDate(date), 'MMMM d, yyyy')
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
