import { type TranslationKey, translate } from '@/i18n'
import { passwordCharacters, passwordFault } from './forms/rules'

/** A failure of the identity provider, as far as it says what it is. */
export type Refusal = { code?: string; message?: string }

const isProvidersWord = (code = '') => code.endsWith('Exception') && code !== 'InternalErrorException'

/** What a parent reads when the sign-in failed. */
export function signInRefusal({ code, message = '' }: Refusal, password: string): TranslationKey {
  if (code === 'NotAuthorizedException' || code === 'UserNotFoundException') return 'error.InvalidCredentials'
  if (message.includes('Incorrect username or password')) return 'error.InvalidCredentials'
  // Nothing was refused: the fault is ours or the connection's, and another password wouldn't help.
  if (!isProvidersWord(code)) return 'error.SorryHavingTroubleLoggingYouIn'
  return (code === 'InvalidPasswordException' && passwordFault(password)) || 'error.unableToLogin'
}

/** Why an account couldn't be created, as the second line of a toast. */
export function signUpRefusal({ code, message = '' }: Refusal, password: string): string {
  if (code !== 'InvalidPasswordException') return translate('error.pleaseEmailSupport')
  return passwordCharacters(password) || message
}

/** Why no password was reset or replaced: in the provider's words, unless it was never reached. */
export const passwordRefusal = (failure: unknown): string => {
  const { code, message } = (failure ?? {}) as Refusal
  return code === 'NetworkError' ? translate('error.noConnection') : message || 'An error occurred'
}
