import { randomUUID } from 'node:crypto'
import { type JWTPayload, jwtVerify, SignJWT } from 'jose'
import type { Context } from '../context'
import { secondsOf } from '../state/days'
import type { Account } from '../state/types'

/** Tokens outlive the program and every reset, so the key is not made anew. It guards demo data only. */
const key = new TextEncoder().encode(process.env.LOCAL_SERVICES_TOKEN_KEY ?? 'morsella-local-services-demo-key')

type Use = 'access' | 'id' | 'refresh'
export type User = { sub: string; account: Account; session: string }

/** A session's name tells when it began, so that "all sessions so far" can be ended. */
export const newSession = () => `${Date.now()}.${randomUUID()}`
const begun = (session: string) => Number.parseInt(session, 10)

export const ALL_SESSIONS = '*'
const isEnded = ({ endedSessions }: Account, session: string) =>
  endedSessions.some(
    (ended) =>
      ended === session ||
      ended === ALL_SESSIONS ||
      (ended.startsWith(ALL_SESSIONS) && begun(session) <= Number(ended.slice(1))),
  )

/** "*" ends the sessions there have been, not the one that the parent is about to begin. */
export const sessionsEndedBefore = (endedSessions: string[]): string[] =>
  endedSessions.map((ended) => (ended === ALL_SESSIONS ? `${ALL_SESSIONS}${Date.now() - 1}` : ended))

const sign = (claims: JWTPayload) => new SignJWT(claims).setProtectedHeader({ alg: 'HS256' }).sign(key)

export const issueTokens = async (context: Context, { sub, account, session }: User) => {
  const { tokenLifeSeconds } = context.state.settings
  const issued = secondsOf(context.now())
  const common = { sub, origin_jti: session, iat: issued, exp: issued + tokenLifeSeconds }
  const [AccessToken, IdToken, RefreshToken] = await Promise.all([
    sign({ ...common, token_use: 'access', username: sub, jti: randomUUID() }),
    sign({
      ...common,
      token_use: 'id',
      email: account.email,
      'cognito:username': sub,
      ...(account.groups.length > 0 && { 'cognito:groups': account.groups }),
    }),
    sign({ sub, origin_jti: session, token_use: 'refresh' }),
  ])
  return { AccessToken, IdToken, RefreshToken, ExpiresIn: tokenLifeSeconds, TokenType: 'Bearer' }
}

export class TokenRefused extends Error {
  constructor(readonly reason: 'unreadable' | 'expired' | 'revoked') {
    super(`The token is ${reason}.`)
  }
}

/** Who holds the token. Throws when it is of another kind, not ours, too old, or of an ended session. */
export const readToken = async (context: Context, token: string, use: Use): Promise<User> => {
  const { payload } = await jwtVerify(token, key, { currentDate: context.now() }).catch((error: { code?: string }) => {
    throw new TokenRefused(error.code === 'ERR_JWT_EXPIRED' ? 'expired' : 'unreadable')
  })
  const { sub = '', origin_jti: session, token_use } = payload
  if (token_use !== use || typeof session !== 'string') throw new TokenRefused('unreadable')
  const account = context.state.accounts[sub]
  if (!account || isEnded(account, session)) throw new TokenRefused('revoked')
  return { sub, account, session }
}
