import { formatISO } from 'date-fns/formatISO'
import { isValid } from 'date-fns/isValid'
import { readDay } from '@/i18n'

export const MAX_NAME = 20

/** The days that a birth date may have. */
export const birthDateBounds = (now = new Date()) => ({
  minimumDate: new Date(now.getFullYear() - 10, 0, 1),
  maximumDate: now,
})

/** The one form in which the app writes a birth date: the local moment with its offset. */
export const birthDateText = (date: Date): string => formatISO(date)

export function readBirthDate(text = ''): Date | undefined {
  const date = readDay(text)
  return isValid(date) ? date : undefined
}
