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
import { settings } from '../settings'
import { secureStorage } from '../storage/secureStorage'
import type { Identity, IdentityError, SignInOutcome } from './types'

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

function outcomeOf({ isSignedIn, nextStep }: SignInOutput): SignInOutcome {
  if (isSignedIn) return 'signed-in'
  if (nextStep.signInStep === 'CONFIRM_SIGN_IN_WITH_NEW_PASSWORD_REQUIRED') return 'new-password-required'
  if (nextStep.signInStep === 'RESET_PASSWORD') return 'reset-required'
  throw Object.assign(new Error(`Sign-in needs an unknown step: ${nextStep.signInStep}`), { code: nextStep.signInStep })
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

export const cognito: Identity = {
  async signUp({ email, password, firstName }) {
    const userAttributes = { given_name: firstName }
    const { userId } = await withCode(signUp({ username: email, password, options: { userAttributes } }))
    return { userId: userId ?? '' }
  },
  async signIn(email, password) {
    if (await hasSession()) await signOut()
    return outcomeOf(
      await withCode(signIn({ username: email, password, options: { authFlowType: 'USER_PASSWORD_AUTH' } })),
    )
  },
  async completeNewPassword(password) {
    await withCode(confirmSignIn({ challengeResponse: password }))
  },
  async tokens(options) {
    const { tokens } = await fetchAuthSession(options)
    return tokens ? { accessToken: tokens.accessToken.toString(), idToken: tokens.idToken?.toString() } : null
  },
  async currentUser() {
    return (await hasSession()) ? getCurrentUser() : null
  },
  attributes: () => withCode(fetchUserAttributes()),
  async updateAttributes(userAttributes) {
    await withCode(updateUserAttributes({ userAttributes }))
  },
  changePassword: (oldPassword, newPassword) => withCode(updatePassword({ oldPassword, newPassword })),
  async requestPasswordReset(username) {
    await withCode(resetPassword({ username }))
  },
  confirmPasswordReset: (username, confirmationCode, newPassword) =>
    withCode(confirmResetPassword({ username, confirmationCode, newPassword })),
  signOut: () => withCode(signOut()),
}
