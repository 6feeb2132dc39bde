import type { TranslationKey } from '@/i18n'
import { hasBlank, isPlainText } from '../forms/rules'

/** A failure of the sign-in as far as it says what it is. */
export type Refusal = { code?: string; message?: string }

/** What a parent reads when the sign-in was refused. */
export function refusalText({ code, message = '' }: Refusal, password: string): TranslationKey {
  if (code === 'NotAuthorizedException' || code === 'UserNotFoundException') return 'error.InvalidCredentials'
  if (message.includes('Incorrect username or password')) return 'error.InvalidCredentials'
  // Nothing was refused: the provider was never reached, and another password wouldn't help.
  if (code === 'NetworkError') return 'error.SorryHavingTroubleLoggingYouIn'
  if (code !== 'InvalidPasswordException') return 'error.unableToLogin'
  if (hasBlank(password)) return 'error.PasswordContainsSpaces'
  return isPlainText(password) ? 'error.unableToLogin' : 'error.PasswordNonLatinCharacters'
}
