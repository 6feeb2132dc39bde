/** On phones the navigation container follows the app's links itself. */
export const followLink = (_url: string): void => {}

/** Phones have no keyboard to lose. */
export const useKeptFocus = (): void => {}

/** Phones have a gesture or a key for it. */
export const useEscapeFromModals = (): void => {}

/** Phones go back through the app's own pages. */
export const useBackBeforeSignIn = (_isLoggedIn: boolean): void => {}

/** Phones keep no pages behind the app. */
export const useFreshHistory = (_isLoggedIn: boolean): void => {}

/** Phones say themselves where their parent has come to. */
export const useSpokenPages = (): void => {}
