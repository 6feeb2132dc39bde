export const APP_SCHEMES = ['morsella://', 'com.tavorin.morsella://', 'morsella-staging://'] as const

const OUTSIDE = /^(https?:\/\/|mailto:|tel:)/i

export const appLinkOf = (url: string): string | undefined =>
  APP_SCHEMES.find((scheme) => url.toLowerCase().startsWith(scheme))

/** Content and messages carry links from outside; anything that could run code or reach files is refused. */
export const isAllowedLink = (url: string): boolean => OUTSIDE.test(url) || appLinkOf(url) !== undefined
