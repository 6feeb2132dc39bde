/** Phones go back along the app's own pages alone. */
export const forgetPages = (): void => {}
