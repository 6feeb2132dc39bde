/** The app fills a phone-wide frame in the middle of a wide window. */
export const getScreenWidth = (): number => document.body.clientWidth
