import { landOnQuestionnaire } from '@/core/navigation/landing'
import { captureException } from '@/core/reports'
import { store } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate } from '@/i18n'
import { ErrorHandler } from '@/ui'
import { authenticate } from '../auth/signIn'
import { land } from '../login/land'
import { type Refusal, signInRefusal, signUpRefusal } from '../refusals'
import { handleCreateAccount } from '../user/actions'

export type NewAccount = { username: string; email: string; password: string }

const isTaken = ({ message }: Refusal) => message?.includes('An account with the given email already exists')

/** It has another password than the one typed here, or one that has to be replaced: both are for the login to solve. */
const needsLogin = (refusal: Refusal, password: string) =>
  ['NEW_PASSWORD_REQUIRED', 'PasswordResetRequiredException'].includes(refusal.code ?? '') ||
  signInRefusal(refusal, password) === 'error.InvalidCredentials'

/** The account may be the one of a first try whose answer got lost: whoever knows its password is let in. */
async function create(account: NewAccount): Promise<'new' | 'known'> {
  try {
    await store.dispatch(handleCreateAccount(account)).unwrap()
    return 'new'
  } catch (refusal) {
    if (isTaken(refusal as Refusal)) return 'known'
    throw refusal
  }
}

/** Creates the account, signs in and opens the questionnaire. Other refusals than a known address are told here. */
export async function signUp(account: NewAccount): Promise<'done' | 'refused' | 'account-exists'> {
  const { email, password } = account
  try {
    return await whileBusy(async () => {
      const outcome = await create(account)
      try {
        await store.dispatch(authenticate({ email, password })).unwrap()
      } catch (refusal) {
        if (outcome === 'known' && needsLogin(refusal as Refusal, password)) return 'account-exists'
        throw refusal
      }
      await (outcome === 'new' ? landOnQuestionnaire() : land())
      return 'done'
    })
  } catch (error) {
    captureException(error)
    const refusal = error as Refusal
    ErrorHandler({
      text1: translate('error.SorryHavingTroubleSigningYouUp'),
      text2: signUpRefusal(refusal, password),
      error,
    })
    return 'refused'
  }
}
