/**
 * English texts of the form for a new baby; the `\n` in the subtitle breaks the line at that
 * place.
 */
export const babyCreateScreen = {
  title: 'Tell us about your baby',
  subtitle: 'Morsella will keep your \n information private and secure.',
  avatarSelect: 'Choose an avatar for your baby',
  name: { label: 'What is your baby’s name?', placeholder: 'Name' },
  birthday: 'Date of birth/baby’s due date',
  helperTitle: 'Have more than one baby?',
  helperSubtitle: 'You can add more babies later from your profile.',
}
