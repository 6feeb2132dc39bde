/**
 * Supplies the English text for a forced password change, from the reason through the validation
 * errors to the success message. The limits are written into the sentences: by their wording 8 to
 * 49 characters are accepted, 7 is too short and 50 too long. A change to the checked limits
 * therefore needs the same change here.
 */
export const passwordNewPasswordRequired = {
  title: 'New Password Required',
  passwordsDontMatch: "Passwords don't match",
  passwordTooShort: 'Password must be at least 8 characters',
  passwordRequired: 'Password is required',
  passwordTooLong: 'Password must be less than 50 characters',
  newPasswordRequiredReason: 'You must create a new password to continue.',
  passwordChanged: 'Password changed successfully',
  pleaseLoginWithNewPassword: 'Please login with your new password',
}
