/**
 * Names the entries of the profile menu in English; the referral entry reads as sharing the app.
 */
export const profileMenu = {
  deleteAccountLabel: 'Delete account',
  language: 'Language',
  yourProfile: 'Your Profile',
  changePassword: 'Change Password',
  milestones: 'Milestones',
  myProgress: 'My Progress',
  referral: 'Share the app',
}
