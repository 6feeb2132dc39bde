/**
 * Words the move of an account between the old and the new experience, in both directions. The
 * bottomSheet, fromNewBaby and rollback blocks share the keys switchButton and laterButton, but in
 * rollback switchButton leads back to the old version. The promises differ too: bottomSheet says
 * the user can switch at any time, while fromNewBaby warns that there is no way back, so showing
 * the wrong block misinforms the user. footerText runs on into exploreLink, which is kept apart so
 * that only the word "here" becomes a link, and the space between them comes from the layout.
 */
export const migration = {
  loading: {
    toNew: 'Migrating your account to the new Tastara Experience',
    toOld: 'Migrating your account to the old version',
  },
  bottomSheet: {
    title: 'New Tastara Experience Now Available!',
    description: "We've evolved our classic step-by-step guide into an all-new dynamic experience. Here's what's new:",
    feature1: 'Clear stages to build essential eating skills.',
    feature2: 'A weekly meal plan to simplify meal prep.',
    feature3: 'A shopping list to make grocery trips a breeze.',
    description2: 'Your existing tracker and food log will carry over to the new version.',
    footerText: 'Curious about the new version? Explore the new features',
    exploreLink: 'here',
    switchButton: 'Switch to the new version',
    laterButton: 'I would rather do this later',
    laterButtonTooltip: 'You can switch at any time from your profile.',
  },
  fromNewBaby: {
    title: 'New Baby, New Experience',
    description:
      "To give your new baby the best start, we'll move your account to the new Tastara Experience.\n\nThe meals you tracked for your first baby will stay, but you won't be able to go back to the old version.",
    footerText: 'Curious about the new version? Explore the new features',
    exploreLink: 'here',
    switchButton: 'Switch and add new baby',
    laterButton: 'Cancel',
  },
  rollback: {
    title: 'Are you sure you want to switch back?',
    description:
      "The new version has stages to build eating skills, a weekly meal planner, and shopping lists. You'll lose them if you switch back.",
    switchButton: 'Go back to the old version',
    laterButton: 'Cancel',
  },
  banner: {
    title: 'Try the New Tastara Experience',
    description: 'Clear stages, a weekly meal plan, and a shopping list, all in one place.',
    cta: "See what's new",
    cancelButton: 'No, thanks',
  },
  version: { new: 'Version: New', upToDate: 'Updates: Your app is up to date', old: 'Version: Old' },
}
