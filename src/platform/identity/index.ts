/*
 * Answers the app's identity questions by loading the provider's client through a dynamic import,
 * passing the question on and limiting the wait. A failed load becomes a network error, so callers
 * can treat it like a lost connection.
 */
import { LATE_PATIENCE_MS, networkError, withTimeout } from '../withTimeout'
import type { Identity } from './types'

/** The identity provider's client is heavy and a signed-in start does without it, so it loads when first asked. */
const client = () =>
  import('./cognito').then(
    ({ cognito }) => cognito,
    () => Promise.reject(networkError('The identity client could not be loaded')),
  )

/**
 * One limit covers loading and answering together. When it runs out only the waiting ends: a
 * sign-in already under way may still succeed afterwards.
 */
const ask = <Answer>(question: (client: Identity) => Promise<Answer>, patience?: number): Promise<Answer> =>
  withTimeout(client().then(question), patience)

export const identity: Identity = {
  signUp: (account) => ask((client) => client.signUp(account)),
  signIn: (email, password) => ask((client) => client.signIn(email, password)),
  replacePassword: (email, before, after) => ask((client) => client.replacePassword(email, before, after)),
  // Without a session this signs in and out again, and the sign-out alone may take up to 5000 ms,
  // so it has a limit of its own.
  hasPassword: (email, password) => ask((client) => client.hasPassword(email, password), LATE_PATIENCE_MS),
  tokens: (options) => ask((client) => client.tokens(options)),
  currentUser: () => ask((client) => client.currentUser()),
  attributes: () => ask((client) => client.attributes()),
  updateAttributes: (attributes) => ask((client) => client.updateAttributes(attributes)),
  changePassword: (before, after) => ask((client) => client.changePassword(before, after)),
  requestPasswordReset: (email) => ask((client) => client.requestPasswordReset(email)),
  confirmPasswordReset: (email, code, password) => ask((client) => client.confirmPasswordReset(email, code, password)),
  signOut: () => ask((client) => client.signOut()),
}
