/** What was typed and didn't reach the service before the app ended. */
export const unsaved = {
  title: 'Not saved yet',
  andMore: '{{first}}, and {{count}} more',
  today: 'today',
  open: 'See it',
  description: 'This is only on your phone so far. Save it now, or delete what you don’t need.',
  save: 'Save',
  drop: 'Delete',
  later: 'Later',
  saved: '{{title}} is saved',
  notSaved: 'This couldn’t be saved. It stays here, so you can try again.',
  gone: 'This can’t be saved any more: its food, log or baby has been deleted.',
  dropTitle: 'Delete this for good?',
  dropMessage: '{{title}}: what you entered was never saved, so nobody else has it.',
  answers: 'the first questions’ answers',
  signOutTitle: 'Sign out without saving?',
  signOutMessage: 'Not saved yet: {{what}}. Signing out deletes it from this phone.',
}
