/**
 * Provides the English field labels, required-field messages and greeting for signing in. Keys
 * that mention a username still show only the word Email, so the text never offers a username as a
 * choice.
 */
export const login = {
  emailUsernameRequired: 'Email is required',
  passwordRequired: 'Password is required',
  emailOrUsername: 'Email',
  password: 'Password',
  email: 'Email',
  firstName: 'First Name',
  lastName: 'Last Name',
  loginMessage: 'Let’s pick up right where you left off.',
}
