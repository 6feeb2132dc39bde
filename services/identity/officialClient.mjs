/** Uses the identity provider as the app does, outside the test runner, which would load the client's native half. */
import { Amplify } from 'aws-amplify'
import * as auth from 'aws-amplify/auth'

/**
 * Node and the script's own path fill the first two places, so the endpoint is the third.
 */
const [, , userPoolEndpoint] = process.argv
const Cognito = { userPoolId: 'us-east-1_LocalPool', userPoolClientId: 'abcdefghijklmnopqrstuvwxy', userPoolEndpoint }
Amplify.configure({ Auth: { Cognito } })

const username = 'demo@example.test'
/**
 * Turns a failure into its name, so that an expected refusal is recorded instead of ending the
 * script.
 */
const nameOfFailure = (attempt) => attempt.then(() => 'no failure').catch(({ name }) => name)
const steps = {}

for (const authFlowType of ['USER_PASSWORD_AUTH', 'USER_SRP_AUTH']) {
  const options = { authFlowType }
  steps[`${authFlowType} wrong`] = await nameOfFailure(auth.signIn({ username, password: 'Wrong-1', options }))
  steps[authFlowType] = (await auth.signIn({ username, password: 'Morsella-1', options })).isSignedIn
  // Forcing a refresh makes the client spend its refresh token rather than return the tokens it
  // has just stored.
  const { tokens } = await auth.fetchAuthSession({ forceRefresh: true })
  steps[`${authFlowType} refreshed`] = tokens.idToken.payload.email
  // The client refuses to sign in while a user is still signed in, so each round has to end here.
  await auth.signOut()
}

await auth.resetPassword({ username })
await auth.confirmResetPassword({ username, confirmationCode: '123456', newPassword: 'Other-22' })
steps.reset = (await auth.signIn({ username, password: 'Other-22' })).isSignedIn
// Needs the sign-in of the step before, and must come before the sign-out below.
steps.attributes = await auth.fetchUserAttributes()

const forced = await auth.signOut().then(() => auth.signIn({ username: 'force@example.test', password: 'Morsella-1' }))
steps.forced = forced.nextStep.signInStep
steps.changed = (await auth.confirmSignIn({ challengeResponse: 'Fresh-123' })).isSignedIn

process.stdout.write(JSON.stringify(steps))
