/*
 * Carries a sign-in from a proven password to its tokens and turns refused tokens into answers for
 * the client. admit looks at the account's status and returns either tokens for a new session or a
 * challenge. An open challenge lives in the waiting map of this process until it is answered or
 * times out. refresh issues tokens again for the session of an existing one.
 */
import { randomUUID } from 'node:crypto'
import type { Context } from '../context'
import { Refusal } from './refusal'
import {
  ALL_SESSIONS,
  issueTokens,
  newSession,
  readToken,
  sessionsEndedBefore,
  TokenRefused,
  type User,
} from './tokens'
import { userNamed } from './users'

export const holderOf = async (context: Context, token: string, use: 'access' | 'refresh'): Promise<User> => {
  try {
    return await readToken(context, token, use)
  } catch (error) {
    // Anything other than a refused token is an unexpected failure and goes on unchanged instead
    // of passing for a bad sign-in.
    if (!(error instanceof TokenRefused)) throw error
    const kind = use === 'access' ? 'Access Token' : 'Refresh Token'
    const reason = {
      unreadable: `Invalid ${kind}`,
      expired: `${kind} has expired`,
      revoked: `${kind} has been revoked`,
    }
    throw new Refusal('NotAuthorizedException', reason[error.reason])
  }
}

/**
 * isProvenBy is set for a password proof and absent when a new password is awaited.
 */
type Waiting = { sub: string; isProvenBy?: (signature: string, timestamp: string) => boolean }
/** Sign-ins that wait for an answer to a challenge, by the session that the client sends back. */
export const waiting = new Map<string, Waiting>()

export const challenge = (
  name: string,
  sub: string,
  parameters: Record<string, string>,
  proof?: Waiting['isProvenBy'],
) => {
  const Session = randomUUID()
  waiting.set(Session, { sub, isProvenBy: proof })
  // An unanswered challenge goes after three minutes. unref lets the process exit while such a
  // timer is still pending.
  setTimeout(() => waiting.delete(Session), 3 * 60 * 1000).unref()
  return { ChallengeName: name, Session, ChallengeParameters: { USER_ID_FOR_SRP: sub, ...parameters } }
}

/** What a parent gets whose password is right. */
export const admit = async (context: Context, sub: string) => {
  const { account } = userNamed(context, sub)
  if (account.status === 'reset-required') {
    throw new Refusal('PasswordResetRequiredException', 'Password reset required for the user')
  }
  if (account.status === 'new-password-required') {
    return challenge('NEW_PASSWORD_REQUIRED', sub, { requiredAttributes: '[]', userAttributes: '{}' })
  }
  // Has to happen before the tokens are issued, since a bare star would end the new session too.
  // At millisecond 1000 the star becomes *999: sessions begun up to 999 stay ended, and one begun
  // at 1000 passes.
  if (account.endedSessions.includes(ALL_SESSIONS)) {
    context.change(() => {
      account.endedSessions = sessionsEndedBefore(account.endedSessions)
    })
  }
  return {
    ChallengeParameters: {},
    AuthenticationResult: await issueTokens(context, { sub, account, session: newSession() }),
  }
}

export const refresh = async (context: Context, token: string) => {
  // The session keeps its name, so the client goes on using its old refresh token, and ending the
  // session also ends the renewed tokens.
  const { RefreshToken: _, ...renewed } = await issueTokens(context, await holderOf(context, token, 'refresh'))
  return { ChallengeParameters: {}, AuthenticationResult: renewed }
}
