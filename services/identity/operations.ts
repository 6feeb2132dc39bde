/*
 * Holds the identity operations in a table keyed by the name that a request asks for. Each one
 * pairs a schema with a function that runs only on a body that fits it. A sign-in either ends at
 * once in tokens or leaves a challenge, which a second operation settles through the shared
 * waiting map. Operations for a signed-in user first resolve the token to its account. Changes to
 * accounts go through context.change, and a request that cannot be met throws a Refusal.
 */
import { z } from 'zod'
import type { Context } from '../context'
import { newAccount } from '../state/types'
import { challengePassword } from './passwordProof'
import { Refusal } from './refusal'
import { admit, challenge, holderOf, refresh, waiting } from './signIn'
import type { User } from './tokens'
import { Attributes, checkNewPassword, fieldsOf, findUser, refusePassword, userNamed } from './users'

const RESET_CODE = '123456'
/**
 * 3,600,000 ms. The comparison is strict, so a code exactly an hour old still counts.
 */
const RESET_CODE_LIFE_MS = 60 * 60 * 1000

/**
 * Tokens are not stored anywhere, so a session ends by adding its name to the account's list,
 * which is consulted whenever a token is read. Access, id and refresh tokens of one sign-in share
 * that name and end together.
 */
const endSession = (context: Context, { account, session }: User) =>
  context.change(() => {
    account.endedSessions.push(session)
  })

/** An operation whose body is checked first. */
const operation =
  <Body extends z.ZodType>(body: Body, run: (context: Context, body: z.output<Body>) => Promise<object>) =>
  (context: Context, given: unknown) => {
    // A body that does not fit becomes a Refusal, and so a 400 with readable text, instead of a
    // bare zod error. What runs is the parsed copy with defaults filled in: a missing Session
    // arrives as an empty string.
    const read = body.safeParse(given)
    if (!read.success) throw new Refusal('InvalidParameterException', z.prettifyError(read.error))
    return run(context, read.data)
  }

export const operations = {
  SignUp: operation(
    z.object({ Username: z.email(), Password: z.string(), UserAttributes: Attributes }),
    async (context, { Username, Password, UserAttributes }) => {
      // Checked before the password, so a taken address is reported as taken even when the
      // password is too short.
      if (findUser(context, Username)) {
        throw new Refusal('UsernameExistsException', 'An account with the given email already exists.')
      }
      checkNewPassword(Password)
      // The address already comes from Username, and fieldsOf would throw on email because its
      // table has no such entry. Unknown attributes are refused here, before an account exists.
      const fields = fieldsOf(UserAttributes.filter(({ Name }) => Name !== 'email'))
      const sub = context.change((state, { newId }) => {
        const id = newId('user')
        state.accounts[id] = newAccount({ email: Username, password: Password, ...fields })
        return id
      })
      return { UserSub: sub, UserConfirmed: true }
    },
  ),

  InitiateAuth: operation(
    z.object({ AuthFlow: z.string(), AuthParameters: z.record(z.string(), z.string()) }),
    async (context, { AuthFlow, AuthParameters: given }) => {
      // Comes before the user lookup because a refresh token names its own holder and needs no
      // USERNAME.
      if (AuthFlow === 'REFRESH_TOKEN_AUTH' || AuthFlow === 'REFRESH_TOKEN') {
        return refresh(context, given.REFRESH_TOKEN ?? '')
      }
      const { sub, account } = userNamed(context, given.USERNAME ?? '')
      if (AuthFlow === 'USER_PASSWORD_AUTH') {
        if (account.password !== given.PASSWORD) throw refusePassword()
        return admit(context, sub)
      }
      if (AuthFlow === 'USER_SRP_AUTH') {
        // Null when the value is not hexadecimal, which includes a missing one, or is a multiple
        // of the modulus.
        const proof = challengePassword(sub, account.password, given.SRP_A ?? '')
        if (!proof) throw new Refusal('InvalidParameterException', 'SRP_A is no usable value.')
        const { salt, publicValue, secretBlock } = proof.challenge
        // The name sent back is the subject, not the address typed in, because the proof is
        // computed over the subject and both sides must use the same text.
        const parameters = { SALT: salt, SRP_B: publicValue, SECRET_BLOCK: secretBlock, USERNAME: sub }
        // isProvenBy closes over the derived key and stays on the server; the client sees just the
        // parameters.
        return challenge('PASSWORD_VERIFIER', sub, parameters, proof.isProvenBy)
      }
      throw new Refusal('InvalidParameterException', `Unknown flow ${AuthFlow}.`)
    },
  ),

  RespondToAuthChallenge: operation(
    z.object({
      ChallengeName: z.string(),
      ChallengeResponses: z.record(z.string(), z.string()),
      Session: z.string().default(''),
    }),
    async (context, { ChallengeName, ChallengeResponses: given, Session }) => {
      // Nothing is found once the session has been used up or has timed out.
      const sign = waiting.get(Session)
      if (!sign) throw new Refusal('NotAuthorizedException', 'Invalid session for the user, session is expired.')
      const { sub, isProvenBy } = sign
      // Whether isProvenBy is present tells which challenge is open. Both branches test it, so a
      // client that still owes a password proof cannot answer with NEW_PASSWORD_REQUIRED and skip
      // the proof.
      if (ChallengeName === 'PASSWORD_VERIFIER' && isProvenBy) {
        // Removed before the signature is checked, so a session allows one attempt, right or
        // wrong.
        waiting.delete(Session)
        if (!isProvenBy(given.PASSWORD_CLAIM_SIGNATURE ?? '', given.TIMESTAMP ?? '')) throw refusePassword()
        return admit(context, sub)
      }
      if (ChallengeName === 'NEW_PASSWORD_REQUIRED' && !isProvenBy) {
        const password = given.NEW_PASSWORD ?? ''
        checkNewPassword(password)
        const { account } = userNamed(context, sub)
        // Removed only after the new password has passed, so a client whose choice was too short
        // can try again with the same session.
        waiting.delete(Session)
        // The status has to change before admit runs, or admit would ask for a new password again.
        context.change(() => Object.assign(account, { password, status: 'confirmed' }))
        return admit(context, sub)
      }
      throw new Refusal('InvalidParameterException', `${ChallengeName} was not asked for.`)
    },
  ),

  GetTokensFromRefreshToken: operation(z.object({ RefreshToken: z.string() }), async (context, { RefreshToken }) =>
    refresh(context, RefreshToken),
  ),

  GetUser: operation(z.object({ AccessToken: z.string() }), async (context, { AccessToken }) => {
    const { sub, account } = await holderOf(context, AccessToken, 'access')
    const attributes = {
      sub,
      email: account.email,
      given_name: account.givenName,
      family_name: account.familyName,
      'custom:wpId': account.wpId,
    }
    // Turns the record into Name and Value pairs and leaves out empty ones: an account without a
    // wpId gets no custom:wpId entry.
    return {
      Username: sub,
      UserAttributes: Object.entries(attributes).flatMap(([Name, Value]) => (Value ? [{ Name, Value }] : [])),
    }
  }),

  UpdateUserAttributes: operation(
    z.object({ AccessToken: z.string(), UserAttributes: Attributes }),
    async (context, { AccessToken, UserAttributes }) => {
      const { account } = await holderOf(context, AccessToken, 'access')
      // Translated before the change begins, so one unknown name among several leaves the account
      // untouched. The address cannot be changed this way, as email is not in the table.
      const changed = fieldsOf(UserAttributes)
      context.change(() => Object.assign(account, changed))
      return { CodeDeliveryDetailsList: [] }
    },
  ),

  ChangePassword: operation(
    z.object({ AccessToken: z.string(), PreviousPassword: z.string(), ProposedPassword: z.string() }),
    async (context, { AccessToken, PreviousPassword, ProposedPassword }) => {
      const { account } = await holderOf(context, AccessToken, 'access')
      if (account.password !== PreviousPassword) throw refusePassword()
      checkNewPassword(ProposedPassword)
      context.change(() => Object.assign(account, { password: ProposedPassword }))
      return {}
    },
  ),

  ForgotPassword: operation(z.object({ Username: z.string() }), async (context, { Username }) => {
    // An unknown address succeeds too, so that nobody can find out who has an account.
    const user = findUser(context, Username)
    // Stamped with the context's clock, which ConfirmForgotPassword reads too. Asking again starts
    // a new hour.
    if (user) context.change((_, { now }) => Object.assign(user.account, { codeSentAt: now.toISOString() }))
    const Destination = Username.replace(/^(.).*@(.).*$/, '$1***@$2***')
    return { CodeDeliveryDetails: { AttributeName: 'email', DeliveryMedium: 'EMAIL', Destination } }
  }),

  ConfirmForgotPassword: operation(
    z.object({ Username: z.string(), ConfirmationCode: z.string(), Password: z.string() }),
    async (context, { Username, ConfirmationCode, Password }) => {
      const account = findUser(context, Username)?.account
      const sentAt = account?.codeSentAt
      // An unknown address, a code never requested and one that is too old all get the same
      // answer. Sent at 08:00:00 and used at 09:00:01, a code is 3,601,000 ms old and refused.
      if (!account || !sentAt || context.now().getTime() - Date.parse(sentAt) > RESET_CODE_LIFE_MS) {
        throw new Refusal('ExpiredCodeException', 'Invalid code provided, please request a code again.')
      }
      if (ConfirmationCode !== RESET_CODE) {
        throw new Refusal('CodeMismatchException', 'Invalid verification code provided, please try again.')
      }
      checkNewPassword(Password)
      // Clearing codeSentAt makes the code work once. The confirmed status lifts a required reset,
      // which would otherwise still stop the next sign-in in admit.
      context.change(() => Object.assign(account, { password: Password, status: 'confirmed', codeSentAt: null }))
      return {}
    },
  ),

  RevokeToken: operation(z.object({ Token: z.string() }), async (context, { Token }) => {
    endSession(context, await holderOf(context, Token, 'refresh'))
    return {}
  }),

  GlobalSignOut: operation(z.object({ AccessToken: z.string() }), async (context, { AccessToken }) => {
    endSession(context, await holderOf(context, AccessToken, 'access'))
    return {}
  }),
}
