/*
 * Signs in through the store and decides what follows. Success goes to `moveOn`, a failure to
 * `meetDemand`, which opens a password screen or throws; what it throws is reported in `logIn` and
 * becomes the key of a message.
 */
import { navigate, Routes } from '@/core/navigation'
import { AppError, captureException } from '@/core/reports'
import { store } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { type TranslationKey, translate } from '@/i18n'
import { identity } from '@/platform'
import { ErrorHandler } from '@/ui'
import { authenticate } from '../auth/signIn'
import { type Refusal, signInRefusal } from '../refusals'
import { land } from './land'

type Credentials = { email: string; password: string }

/**
 * Catches its own errors: the parent is signed in by now, so a failed landing must not be told as
 * a refused login.
 */
async function moveOn(): Promise<void> {
  try {
    await land()
  } catch (error) {
    captureException(error)
    ErrorHandler({
      text1: translate('error.SorryHavingTroubleLoggingYouIn'),
      text2: translate('error.PleaseTryAgainOrEmailForSupport'),
      error,
    })
  }
}

/** The provider may want another password first; every other failure is a refusal. */
async function meetDemand(failure: Refusal, email: string): Promise<void> {
  if (failure.code === 'NEW_PASSWORD_REQUIRED') return navigate(Routes.newPasswordRequired, { email })
  if (failure.code !== 'PasswordResetRequiredException') throw failure
  // If this request fails, its error leaves for the `catch` in `logIn` and no screen opens.
  await identity.requestPasswordReset(email)
  navigate(Routes.onboardingForceUpdatePassword, { email, useCode: true, showWebsiteUpdateText: true })
}

/** Signs a parent in and opens the next screen. Answers what to tell when that was refused. */
export async function logIn(credentials: Credentials): Promise<TranslationKey | undefined> {
  const { email, password } = credentials
  try {
    // Both handlers stand in one `then`, so `meetDemand` gets the failures of `authenticate` and
    // none from `moveOn`.
    await whileBusy(() =>
      store
        .dispatch(authenticate(credentials))
        .unwrap()
        .then(moveOn, (failure) => meetDemand(failure, email)),
    )
  } catch (failure) {
    const refusal = failure as Refusal
    captureException(new AppError(`Login process failed: ${refusal.message}`, 'error', { email }))
    return signInRefusal(refusal, password)
  }
}
