import './polyfills'
import { Amplify } from 'aws-amplify'
import {
  confirmResetPassword,
  confirmSignIn,
  fetchAuthSession,
  fetchUserAttributes,
  getCurrentUser,
  resetPassword,
  type SignInOutput,
  signIn,
  signOut,
  signUp,
  updatePassword,
  updateUserAttributes,
} from 'aws-amplify/auth'
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito'
import { ConsoleLogger } from 'aws-amplify/utils'
import { settings } from '../settings'
import { secureStorage } from '../storage/secureStorage'
import { withTimeout } from '../withTimeout'
import type { Identity, IdentityError, SignInOutcome } from './types'

// The client warns of every provider's address that is a setting.
ConsoleLogger.LOG_LEVEL = 'ERROR'
Amplify.configure({
  Auth: {
    Cognito: {
      userPoolId: settings.aws_user_pools_id,
      userPoolClientId: settings.aws_user_pools_web_client_id,
      ...(settings.COGNITO_ENDPOINT ? { userPoolEndpoint: settings.COGNITO_ENDPOINT } : {}),
      loginWith: {
        email: true,
        oauth: {
          domain: settings.oauth.domain,
          responseType: settings.oauth.responseType === 'token' ? 'token' : 'code',
          scopes: ['profile', 'email', 'openid'],
          redirectSignIn: ['morsella-staging://auth'],
          redirectSignOut: ['morsella-staging://auth'],
        },
      },
    },
  },
})
cognitoUserPoolsTokenProvider.setKeyValueStorage(secureStorage)

/** The client names its refusals in `name`; the app's screens compare `code`. */
async function withCode<T>(work: Promise<T>): Promise<T> {
  try {
    return await work
  } catch (error) {
    if (error instanceof Error) (error as IdentityError).code = error.name
    throw error
  }
}

/** A wrong password is refused under the same name. */
const isTokenRefused = (error: unknown) =>
  error instanceof Error && error.name === 'NotAuthorizedException' && /token/i.test(error.message)

/**
 * For what only a signed-in parent may do. The client renews a token by the device's clock, but the provider goes by its
 * own: what it refuses as expired is renewed and asked for once more.
 */
const signedIn = <T>(work: () => Promise<T>): Promise<T> =>
  withCode(
    work().catch(async (error: unknown) => {
      if (!isTokenRefused(error)) throw error
      await fetchAuthSession({ forceRefresh: true })
      return work()
    }),
  )

/** Refusals after which no refresh can succeed; the client throws them although it has already dropped the tokens. */
const SESSION_OVER = new Set([
  'TokenRevokedException',
  'UserNotFoundException',
  'PasswordResetRequiredException',
  'UserNotConfirmedException',
  'RefreshTokenReuseException',
])

function outcomeOf({ isSignedIn, nextStep }: SignInOutput): SignInOutcome {
  if (isSignedIn) return 'signed-in'
  if (nextStep.signInStep === 'CONFIRM_SIGN_IN_WITH_NEW_PASSWORD_REQUIRED') return 'new-password-required'
  // The client answers this refusal with a next step; the app treats it like every other refusal.
  if (nextStep.signInStep === 'RESET_PASSWORD') {
    throw Object.assign(new Error('Password reset required for the user'), { code: 'PasswordResetRequiredException' })
  }
  return 'unfinished'
}

const hasSession = async () => {
  try {
    await getCurrentUser()
    return true
  } catch {
    // The client throws when nobody is signed in.
    return false
  }
}

const groupsOf = (claim: unknown): string[] =>
  Array.isArray(claim) ? claim.filter((group) => typeof group === 'string') : []

/** A parent who leaves, or comes back, doesn't wait for long until the provider has ended the old session. */
const FAREWELL_MS = 5000

let leaving: Promise<unknown> = Promise.resolve()

function leave(): Promise<void> {
  const ending = withCode(signOut())
  leaving = ending.catch(() => {})
  return withTimeout(ending, FAREWELL_MS)
}

/** The client refuses a sign-in while it holds a session, and a late sign-out would end the new one. */
async function startAfresh(): Promise<void> {
  await withTimeout(leaving, FAREWELL_MS).catch(() => {})
  if (await hasSession()) await leave()
}

export const cognito: Identity = {
  async signUp({ email, password, firstName }) {
    const userAttributes = { given_name: firstName }
    const { userId } = await withCode(signUp({ username: email, password, options: { userAttributes } }))
    return { userId: userId ?? '' }
  },
  async signIn(email, password) {
    await startAfresh()
    return outcomeOf(
      await withCode(signIn({ username: email, password, options: { authFlowType: 'USER_PASSWORD_AUTH' } })),
    )
  },
  async replacePassword(username, oldPassword, newPassword) {
    await startAfresh()
    const { isSignedIn } = await withCode(signIn({ username, password: oldPassword }))
    try {
      if (isSignedIn) await withCode(updatePassword({ oldPassword, newPassword }))
      else await withCode(confirmSignIn({ challengeResponse: newPassword }))
    } finally {
      // The next sign-in ends what is left of this one.
      await leave().catch(() => {})
    }
  },
  async hasPassword(username, password) {
    try {
      if (await hasSession()) {
        // Replaced by itself it stays what it is, and the session too.
        await signedIn(() => updatePassword({ oldPassword: password, newPassword: password }))
        return true
      }
      const { isSignedIn } = await withCode(signIn({ username, password }))
      await leave().catch(() => {})
      return isSignedIn
    } catch (error) {
      if ((error as IdentityError).code === 'NotAuthorizedException') return false
      throw error
    }
  },
  async tokens(options) {
    const { tokens } = await fetchAuthSession(options).catch((error: unknown) => {
      if (error instanceof Error && SESSION_OVER.has(error.name)) return { tokens: undefined }
      throw error
    })
    if (!tokens) return null
    return {
      accessToken: tokens.accessToken.toString(),
      idToken: tokens.idToken?.toString(),
      groups: groupsOf(tokens.idToken?.payload['cognito:groups']),
    }
  },
  async currentUser() {
    return (await hasSession()) ? getCurrentUser() : null
  },
  attributes: () => signedIn(fetchUserAttributes),
  async updateAttributes(userAttributes) {
    await signedIn(() => updateUserAttributes({ userAttributes }))
  },
  changePassword: (oldPassword, newPassword) => signedIn(() => updatePassword({ oldPassword, newPassword })),
  async requestPasswordReset(username) {
    await withCode(resetPassword({ username }))
  },
  confirmPasswordReset: (username, confirmationCode, newPassword) =>
    withCode(confirmResetPassword({ username, confirmationCode, newPassword })),
  signOut: leave,
}
