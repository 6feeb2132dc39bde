import { getLogDay, type Language } from '@/i18n'

/** The day above a note, its month as a name: "Mar 5", in Spanish "5 Mar". */
export const noteDay = (calendarKey: string, language?: Language): string =>
  getLogDay(calendarKey, language).replace(/ [a-z]/, (start) => start.toUpperCase())

/** On a note's own sheet the day comes first in both languages: "5 Mar". */
export function noteDayFirst(calendarKey: string, language?: Language): string {
  const [one = '', other = ''] = noteDay(calendarKey, language).split(' ')
  return /^\d/.test(one) ? `${one} ${other}` : `${other} ${one}`
}
