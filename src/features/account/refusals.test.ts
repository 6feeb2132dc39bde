/*
 * Pins down how a refusal by the identity provider, together with the password that was typed,
 * becomes the text a parent reads. Signing in is checked for exact translation keys, signing up
 * for a piece of the English text.
 */
import { signInRefusal, signUpRefusal } from './refusals'

/**
 * One refusal for several rows: since it stays the same, the differing results must come from the
 * password.
 */
const INVALID = { code: 'InvalidPasswordException', message: 'Password not long enough' }

// A refusal may carry a code, a message or both, and wrong credentials are recognised by either.
// An unknown account gives the same key as a wrong password.
it.each([
  [{ code: 'NotAuthorizedException' }, 'secret', 'error.InvalidCredentials'],
  [{ code: 'UserNotFoundException' }, 'secret', 'error.InvalidCredentials'],
  [{ message: 'Incorrect username or password.' }, 'secret', 'error.InvalidCredentials'],
  [{ code: 'LimitExceededException' }, 'secret', 'error.unableToLogin'],
  [{ code: 'NetworkError' }, 'secret', 'error.SorryHavingTroubleLoggingYouIn'],
  [{ code: 'InternalErrorException' }, 'secret', 'error.SorryHavingTroubleLoggingYouIn'],
  [{ message: 'no' }, 'secret', 'error.SorryHavingTroubleLoggingYouIn'],
  [INVALID, 'se cret', 'error.PasswordContainsSpaces'],
  [INVALID, 'secrét', 'error.PasswordNonLatinCharacters'],
  [INVALID, 'secret', 'error.unableToLogin'],
])('reads the refusal %j of the password "%s" as %s', (refusal, password, text) => {
  expect(signInRefusal(refusal, password)).toBe(text)
})

it.each([
  [INVALID, 'se cret', 'Password cannot contain spaces'],
  [INVALID, 'secrét', 'Password must contain only Latin characters'],
  [INVALID, 'secret', 'Password not long enough'],
  [{ message: 'no' }, 'secret', 'Please contact us for support'],
])('explains the refused account %j with the password "%s" by "%s"', (refusal, password, text) => {
  expect(signUpRefusal(refusal, password)).toContain(text)
})
