type Code = 'NEW_PASSWORD_REQUIRED' | 'NO_USER_SESSION_FOUND_IN_COGNITO' | 'NO_SESSION_TOKENS_FOUND_IN_COGNITO'

/** The sign-in's own failures. Those of the identity provider reach the screens as they come. */
export class UserAuthException extends Error {
  override readonly name = 'UserAuthException'

  constructor(readonly code: Code) {
    super(code)
  }
}
