/*
 * Finds accounts and checks what may be written to them. Lookups scan the accounts in the
 * context's state and give back the live account with its subject, so callers can change it inside
 * context.change. Attribute lists in the provider's format are translated into account fields, and
 * input that breaks a rule throws a Refusal.
 */
import { z } from 'zod'
import type { Context } from '../context'
import type { Account } from '../state/types'
import { Refusal } from './refusal'

const SHORTEST_PASSWORD = 6

/**
 * Returns the error for the caller to throw, so a wrong password reads the same whether it was
 * typed, proven or given as the previous one.
 */
export const refusePassword = () => new Refusal('NotAuthorizedException', 'Incorrect username or password.')

/** By e-mail or subject: after a challenge the client names the user by subject. */
export const findUser = (context: Context, username: string): { sub: string; account: Account } | null => {
  const wanted = username.trim().toLowerCase()
  // The subject must match exactly, while an address matches whatever its case or surrounding
  // spaces.
  const found = Object.entries(context.state.accounts).find(
    ([sub, { email }]) => sub === username || email.toLowerCase() === wanted,
  )
  return found ? { sub: found[0], account: found[1] } : null
}

export const userNamed = (context: Context, username: string) => {
  const user = findUser(context, username)
  if (!user) throw new Refusal('UserNotFoundException', 'User does not exist.')
  return user
}

export const checkNewPassword = (password: string) => {
  if (password.length < SHORTEST_PASSWORD) {
    throw new Refusal('InvalidPasswordException', 'Password did not conform with policy: Password not long enough')
  }
}

export const Attributes = z.array(z.object({ Name: z.string(), Value: z.string() })).default([])

const ATTRIBUTES: Record<string, keyof Account> = {
  given_name: 'givenName',
  family_name: 'familyName',
  'custom:wpId': 'wpId',
}

/**
 * [{ Name: 'given_name', Value: 'Nia' }] becomes { givenName: 'Nia' }. An unknown name throws
 * instead of being dropped, and of two entries with one name the later wins.
 */
export const fieldsOf = (attributes: z.output<typeof Attributes>): Partial<Account> =>
  Object.fromEntries(
    attributes.map(({ Name, Value }) => {
      const key = ATTRIBUTES[Name]
      if (!key) throw new Refusal('InvalidParameterException', `Attribute does not exist: ${Name}`)
      return [key, Value]
    }),
  )
