/** Both in their compact text form. */
export type Tokens = { accessToken: string; idToken?: string }

export type SignInOutcome = 'signed-in' | 'new-password-required' | 'reset-required'

/** What a refusal of the identity provider is thrown as. */
export type IdentityError = Error & { code: string }

export type Identity = {
  signUp(account: { email: string; password: string; firstName: string }): Promise<{ userId: string }>
  /** Ends whatever session the client still holds first, or it would refuse the new one. */
  signIn(email: string, password: string): Promise<SignInOutcome>
  /** Answers the challenge that `signIn` met with "new-password-required". */
  completeNewPassword(password: string): Promise<void>
  /** Null once the session has ended; throws only when the provider can't be reached. */
  tokens(options?: { forceRefresh: boolean }): Promise<Tokens | null>
  currentUser(): Promise<{ userId: string; username: string } | null>
  attributes(): Promise<Record<string, string | undefined>>
  updateAttributes(attributes: Record<string, string>): Promise<void>
  changePassword(oldPassword: string, newPassword: string): Promise<void>
  requestPasswordReset(email: string): Promise<void>
  confirmPasswordReset(email: string, code: string, newPassword: string): Promise<void>
  signOut(): Promise<void>
}
