/**
 * Lets every text through where no platform-specific variant takes its place.
 */
export const isDrawable = (_html: string): boolean => true
