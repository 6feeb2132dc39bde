import { translate } from '@/i18n'
import { hasBlank, isPlainText } from '../forms/rules'

export type Refusal = { code?: string; message?: string }

/** Why an account couldn't be created, as the second line of a toast. */
export function troubleText({ code, message = '' }: Refusal, password: string): string {
  if (code !== 'InvalidPasswordException') return translate('error.pleaseEmailSupport')
  if (hasBlank(password)) return translate('error.PasswordContainsSpaces')
  return isPlainText(password) ? message : translate('error.PasswordNonLatinCharacters')
}
