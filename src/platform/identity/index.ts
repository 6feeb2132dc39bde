import type { Identity } from './types'

const client = () => import('./cognito').then(({ cognito }) => cognito)

/** The identity provider's client is heavy and a signed-in start does without it, so it loads when first asked. */
export const identity: Identity = {
  signUp: async (account) => (await client()).signUp(account),
  signIn: async (email, password) => (await client()).signIn(email, password),
  replacePassword: async (email, oldPassword, newPassword) =>
    (await client()).replacePassword(email, oldPassword, newPassword),
  tokens: async (options) => (await client()).tokens(options),
  currentUser: async () => (await client()).currentUser(),
  attributes: async () => (await client()).attributes(),
  updateAttributes: async (attributes) => (await client()).updateAttributes(attributes),
  changePassword: async (oldPassword, newPassword) => (await client()).changePassword(oldPassword, newPassword),
  requestPasswordReset: async (email) => (await client()).requestPasswordReset(email),
  confirmPasswordReset: async (email, code, password) => (await client()).confirmPasswordReset(email, code, password),
  signOut: async () => (await client()).signOut(),
}
