/*
 * Runs the whole sign-up as one sequence under the busy state and turns its result into one of
 * three outcomes. Errors do not reach the caller: they are reported, then either returned as an
 * existing account or shown to the user.
 */
import { landOnQuestionnaire } from '@/core/navigation/landing'
import { captureException } from '@/core/reports'
import { store } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate } from '@/i18n'
import { ErrorHandler } from '@/ui'
import { authenticate } from '../auth/signIn'
import { type Refusal, signUpRefusal } from '../refusals'
import { handleCreateAccount } from '../user/actions'

export type NewAccount = { username: string; email: string; password: string }

/** Creates the account, signs in and opens the questionnaire. Other refusals than a known address are told here. */
export async function signUp(account: NewAccount): Promise<'done' | 'refused' | 'account-exists'> {
  const { email, password } = account
  try {
    await whileBusy(async () => {
      // The order is fixed: signing in needs the account, and the questionnaire needs the session.
      // Each unwrap throws on failure, so the later steps are skipped.
      await store.dispatch(handleCreateAccount(account)).unwrap()
      await store.dispatch(authenticate({ email, password })).unwrap()
      landOnQuestionnaire()
    })
    return 'done'
  } catch (error) {
    captureException(error)
    // The cast checks nothing at run time, hence the optional access to message below.
    const refusal = error as Refusal
    // Returns before the error popup, leaving this case for the caller to show.
    if (refusal.message?.includes('An account with the given email already exists')) return 'account-exists'
    ErrorHandler({
      text1: translate('error.SorryHavingTroubleSigningYouUp'),
      text2: signUpRefusal(refusal, password),
      error,
    })
    return 'refused'
  }
}
