/** @jest-environment node */
import { execFile } from 'node:child_process'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { identityCall, testServer } from '../testClient'

const demo = { USERNAME: 'demo@example.test', PASSWORD: 'Morsella-1' }

/**
 * Bundles the server with three helpers. signIn hands on only AuthenticationResult, so a refused
 * sign-in shows up as undefined rather than as an error; babies reduces a data request to its
 * status, which is how the tests below tell an accepted token from a refused one.
 */
const start = async () => {
  const server = await testServer()
  const identity = (operation: string, payload: object) => identityCall(server.app, operation, payload)
  const signIn = async (parameters: object = demo) =>
    (await identity('InitiateAuth', { AuthFlow: 'USER_PASSWORD_AUTH', AuthParameters: parameters })).body
      .AuthenticationResult
  const babies = async (token: string) => (await server.callWith(token)('GET', '/v2/babies')).status
  return { ...server, identity, signIn, babies }
}

test('the official client signs in with both flows, refreshes, and sets new passwords', async () => {
  const { app } = await start()
  // Port 0 takes any free port. A real socket is needed because the client runs in another
  // process.
  const address = await app.listen({ port: 0, host: '127.0.0.1' })
  // execFile rejects when the script exits with an error, so a step that throws there fails this
  // test before any comparison.
  const { stdout } = await promisify(execFile)(process.execPath, [
    join(__dirname, 'officialClient.mjs'),
    `${address}/identity/`,
  ])
  await app.close()
  // Starting at the first brace skips anything printed ahead of the JSON.
  expect(JSON.parse(stdout.slice(stdout.indexOf('{')))).toEqual({
    'USER_PASSWORD_AUTH wrong': 'NotAuthorizedException',
    USER_PASSWORD_AUTH: true,
    'USER_PASSWORD_AUTH refreshed': 'demo@example.test',
    'USER_SRP_AUTH wrong': 'NotAuthorizedException',
    USER_SRP_AUTH: true,
    'USER_SRP_AUTH refreshed': 'demo@example.test',
    reset: true,
    attributes: { sub: 'user-demo', email: 'demo@example.test', given_name: 'Ana', family_name: 'Rivera' },
    forced: 'CONFIRM_SIGN_IN_WITH_NEW_PASSWORD_REQUIRED',
    changed: true,
  })
})

test('a token is refused when it is missing, changed, of another kind or too old, and can be renewed', async () => {
  const { identity, signIn, babies, lab } = await start()
  // The clock is set before signing in because a token's start and expiry are counted from the
  // context's clock, not from real time.
  await lab('POST', '/_lab/clock', { now: '2026-05-04T08:00:00Z' })
  const { IdToken, AccessToken, RefreshToken } = await signIn()
  expect(await babies(IdToken)).toBe(200)
  expect(await babies(AccessToken)).toBe(401)
  // Changing the last two characters spoils the signature and leaves the claims as they were.
  expect(await babies(`${IdToken.slice(0, -2)}xx`)).toBe(401)
  expect((await lab('GET', '/v2/babies')).status).toBe(401)

  // 3601 seconds after the sign-in, so these refusals rely on a token life of no more than an
  // hour.
  await lab('POST', '/_lab/clock', { now: '2026-05-04T09:00:01Z' })
  expect(await babies(IdToken)).toBe(401)
  expect((await identity('GetUser', { AccessToken })).body).toEqual({
    __type: 'NotAuthorizedException',
    message: 'Access Token has expired',
  })
  // The refresh token carries no expiry, so it still works here, and the renewed tokens count from
  // the moved clock.
  const renewed = (await identity('GetTokensFromRefreshToken', { RefreshToken })).body.AuthenticationResult
  expect(renewed).not.toHaveProperty('RefreshToken')
  expect(await babies(renewed.IdToken)).toBe(200)
})

test('ended sessions stay ended and leave others alone', async () => {
  const { identity, signIn, babies, lab } = await start()
  // Two sign-ins of one account get two session names, so revoking the phone's token leaves the
  // tablet's session alone.
  const [phone, tablet] = [await signIn(), await signIn()]
  await identity('RevokeToken', { Token: phone.RefreshToken })
  expect([await babies(phone.IdToken), await babies(tablet.IdToken)]).toEqual([401, 200])

  await lab('PATCH', '/_lab/state', { accounts: { 'user-demo': { endedSessions: ['*'] } } })
  const refused = { AuthFlow: 'REFRESH_TOKEN_AUTH', AuthParameters: { REFRESH_TOKEN: tablet.RefreshToken } }
  expect((await identity('InitiateAuth', refused)).body.message).toBe('Refresh Token has been revoked')
  // Signing in replaces the bare star with one dated a millisecond earlier. The new session began
  // after that mark and passes, while the tablet's began before it and stays ended.
  expect(await babies((await signIn()).IdToken)).toBe(200)
  expect(await babies(tablet.IdToken)).toBe(401)
})

test('an account is made once, and a reset code counts for an hour', async () => {
  const { identity, lab } = await start()
  const nia = {
    Username: 'nia@example.test',
    Password: 'secret',
    UserAttributes: [{ Name: 'given_name', Value: 'Nia' }],
  }
  // "short" has five characters and "secret" six, one on each side of the limit.
  expect((await identity('SignUp', { ...nia, Password: 'short' })).body.__type).toBe('InvalidPasswordException')
  expect((await identity('SignUp', nia)).body).toEqual({ UserSub: 'user-1', UserConfirmed: true })
  // Only the case differs, and addresses are compared in lower case.
  expect((await identity('SignUp', { ...nia, Username: 'NIA@example.test' })).body).toEqual({
    __type: 'UsernameExistsException',
    message: 'An account with the given email already exists.',
  })

  const confirm = async (ConfirmationCode: string) =>
    (await identity('ConfirmForgotPassword', { ...nia, ConfirmationCode, Password: 'another' })).body.__type
  // The digits are right, but no code has been asked for yet, which counts as expired.
  expect(await confirm('123456')).toBe('ExpiredCodeException')
  await lab('POST', '/_lab/clock', { now: '2026-05-04T08:00:00Z' })
  await identity('ForgotPassword', nia)
  // A wrong code leaves the sending time in place, so the last refusal below comes from the clock
  // alone.
  expect(await confirm('654321')).toBe('CodeMismatchException')
  await lab('POST', '/_lab/clock', { now: '2026-05-04T09:00:01Z' })
  expect(await confirm('123456')).toBe('ExpiredCodeException')
})
