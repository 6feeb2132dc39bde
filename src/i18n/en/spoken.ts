/** What a screen reader says for controls that show an icon only. */
export const spoken = {
  back: 'Back',
  close: 'Close',
  next: 'Next',
  previous: 'Previous',
  position: '{{position}} of {{count}}',
  clear: 'Clear',
  search: 'Search',
  remove: 'Remove {{name}}',
  babies: 'Your babies',
  profile: 'Profile',
  help: 'Help',
  select: 'Select {{name}}',
  playVideo: 'Play video',
  actions: 'More actions',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
}
