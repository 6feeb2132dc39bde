/** On phones the navigation container follows the app's links itself. */
export const followLink = (_url: string): void => {}
