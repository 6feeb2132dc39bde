export type Tokens = {
  /** Both tokens in their compact text form. */
  accessToken: string
  idToken?: string
  /** The groups that the identity token names. */
  groups?: string[]
}

/** "unfinished": the provider wants a step that the app has no screen for. */
export type SignInOutcome = 'signed-in' | 'new-password-required' | 'unfinished'

/** What a refusal of the identity provider is thrown as. */
export type IdentityError = Error & { code: string }

/** Whatever doesn't answer in time, or can't be reached, fails with the code "NetworkError". */
export type Identity = {
  signUp(account: { email: string; password: string; firstName: string }): Promise<{ userId: string }>
  /** Ends whatever session the client still holds first, or it would refuse the new one. */
  signIn(email: string, password: string): Promise<SignInOutcome>
  /** Gives an account whose password has to be replaced its new one. Nobody is signed in afterwards. */
  replacePassword(email: string, oldPassword: string, newPassword: string): Promise<void>
  /** Whether the account opens with this password. Changes nothing. */
  hasPassword(email: string, password: string): Promise<boolean>
  /** Null once the session has ended; throws only when the provider can't be reached. */
  tokens(options?: { forceRefresh: boolean }): Promise<Tokens | null>
  currentUser(): Promise<{ userId: string; username: string } | null>
  attributes(): Promise<Record<string, string | undefined>>
  updateAttributes(attributes: Record<string, string>): Promise<void>
  changePassword(oldPassword: string, newPassword: string): Promise<void>
  requestPasswordReset(email: string): Promise<void>
  confirmPasswordReset(email: string, code: string, newPassword: string): Promise<void>
  /** Fails when the provider doesn't answer in time. */
  signOut(): Promise<void>
}
