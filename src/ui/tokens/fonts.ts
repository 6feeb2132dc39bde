/** Font files by the family names that styles use; each file bears the name of its family. */
export const customFontsToLoad = {
  'Europa-Regular': require('~assets/fonts/Europa-Regular.otf') as number,
  'SofiaPro-Black': require('~assets/fonts/SofiaPro-Black.otf') as number,
  'SofiaPro-Bold': require('~assets/fonts/SofiaPro-Bold.otf') as number,
  'SofiaPro-SemiBold': require('~assets/fonts/SofiaPro-SemiBold.otf') as number,
  'SofiaPro-Medium': require('~assets/fonts/SofiaPro-Medium.otf') as number,
  'SofiaPro-Regular': require('~assets/fonts/SofiaPro-Regular.otf') as number,
}
