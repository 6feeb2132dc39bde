/** On phones the navigation container follows the app's links itself. */
export const followLink = (_url: string): void => {}

/** Phones keep no pages behind the app. */
export const useFreshHistory = (_isLoggedIn: boolean): void => {}
