import { translate } from '@/i18n'

/** Deliberately generous: only the provider knows whether an address exists. */
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/
const PRINTABLE_ASCII = /^[!-~]*$/

/** For what never holds any, such as an address or a code that was copied from a message. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '')

export const isEmail = (text: string): boolean => EMAIL.test(text.trim())

/** What is wrong with the characters of a password; the same holds wherever one is typed. */
export function passwordFault(password: string) {
  if (/\s/.test(password)) return 'error.PasswordContainsSpaces'
  return PRINTABLE_ASCII.test(password) ? undefined : 'error.PasswordNonLatinCharacters'
}

/** The message of that fault, empty where there is none. */
export const passwordCharacters = (password: string): string => translate(passwordFault(password))
