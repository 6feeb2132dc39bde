/*
 * English texts for what can go wrong, looked up by key, as in `error.UnableToSetLanguage`. Most
 * are plain strings, but those that contain the contact address are getters, so the address is
 * read from the settings at each lookup and not once at import. Copying the object with a spread
 * would run the getters and fix their texts at that moment.
 */
import { settings } from '@/platform/settings'

/**
 * Functions rather than constants, for the same reason as the getters that call them.
 */
const contactUs = () => `Please contact us for support (${settings.CONTACT_URL_EN}).`
const tryAgainOrContactUs = () => `Please try again or contact us for support ${settings.CONTACT_URL_EN}`

/**
 * Callers name the keys in strings, so the mixed capitals have to stay as they are.
 */
export const error = {
  // Has a wording of its own, because it first asks the parent to sign out and in again.
  get somethingWrong() {
    return `Sorry, something went wrong. Please sign out from your profile page, then sign in again with your email and password. If that doesn’t help, please contact us for support (${settings.CONTACT_URL_EN}).`
  },
  signedOut: 'We’ve had to sign you out. Please sign in again to keep tracking.',
  readOtherSections: 'Nothing here, please read other sections',
  // Gives the same sentence as `errorApplyingAllergenSub`; a change to `contactUs` reaches both.
  get pleaseEmailSupport() {
    return contactUs()
  },
  createBabyErrorText1: "Sorry, we're having trouble setting up your baby's details",
  errorApplyingFilter: 'Error applying filter, please try again',
  troubleRetrievingRecipes: "Sorry, we're having trouble retrieving recipes information",
  unableToLogin: 'Try another email or reset your password',
  noConnection: 'Please check your internet connection and try again.',
  invalidEmail: 'Invalid email',
  errorApplyingAllergenTitle: 'Error applying allergen order, please try again',
  // The second line that goes with `errorApplyingAllergenTitle`.
  get errorApplyingAllergenSub() {
    return contactUs()
  },
  // Shares its text with `UnableToSetLanguageTryAgain` through the helper.
  get PleaseTryAgainOrEmailForSupport() {
    return tryAgainOrContactUs()
  },
  SorryHavingTroubleAddingThisToYourTracker: "Sorry, we're having trouble adding this to your tracker",
  SorryHavingTroubleUpdatingTrackerItem: "Sorry, we're having trouble updating your tracker item",
  troubleDeletingTrackerItem: "Sorry, we're having trouble deleting this item from your tracker",
  SorryHavingTroubleSigningYouUp: "Sorry, we're having trouble signing you up",
  SorryHavingTroubleLoggingYouIn: "Sorry, we're having trouble logging you in",
  SorryHavingTroubleUpdatingBabyDetails: "Sorry, we're having trouble updating your baby details",
  SorryHavingTroubleRemovingBabyDetails: "Sorry, we're having trouble removing your baby details",
  SorryHavingTroubleUpdatingPassword: "Sorry, we're having trouble updating your password",
  UnableToSetLanguage: "Sorry, we're having trouble changing your language",
  // `changeLanguage` shows it as the second line below `UnableToSetLanguage`.
  get UnableToSetLanguageTryAgain() {
    return tryAgainOrContactUs()
  },
  AccountAlreadyExists: 'An account with this email address already exists.',
  PasswordContainsSpaces: 'Password cannot contain spaces. Please remove any spaces from your password.',
  PasswordNonLatinCharacters:
    'Password must contain only Latin characters (A-Z, a-z), numbers, and special characters.',
  InvalidCredentials: 'The email or password you entered is incorrect. Please try again.',
  HavingTroubleRetrievingAllergens: "We're having trouble retrieving allergens, please try again later.",
  HavingTroubleSkippingSeries: "We're having trouble skipping this series, please try again later.",
  HavingTroubleStartingSeries: "We're having trouble starting this series, please try again later.",
  noMoreSeries: 'There are no more series available to skip.',
  errorDeletingNote: 'Error deleting note',
  errorEditingNote: 'Error editing note',
  unableToGenerateMeals: "We couldn't generate your meals",
}
