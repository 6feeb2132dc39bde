/**
 * Holds the English labels for resetting or changing a password, as fixed strings without
 * placeholders.
 */
export const forgotPassword = {
  forgotPassword: 'Forgot Password',
  email: 'Email',
  confirmNewPassword: 'Confirm New Password',
  newPassword: 'New Password',
  code: 'Code',
  currentPassword: 'Current password',
  oldPassword: 'Old Password',
}
