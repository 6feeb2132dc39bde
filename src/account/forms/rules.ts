import { translate } from '@/i18n'

/** Deliberately generous: only the provider knows whether an address exists. */
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/
const PRINTABLE_ASCII = /^[!-~]*$/
const BLANK = /\s/

export const isEmail = (text: string): boolean => EMAIL.test(text.trim())
export const hasBlank = (text: string): boolean => BLANK.test(text)
export const isPlainText = (text: string): boolean => PRINTABLE_ASCII.test(text)

/** The characters that every password of the app may hold, wherever it is typed. */
export function passwordCharacters(password: string): string | false {
  if (hasBlank(password)) return translate('error.PasswordContainsSpaces')
  return !isPlainText(password) && translate('error.PasswordNonLatinCharacters')
}
