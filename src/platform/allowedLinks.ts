export const APP_SCHEMES = ['morsella://', 'com.tavorin.morsella://', 'morsella-staging://'] as const

const OUTSIDE = /^(https?:\/\/|mailto:|tel:)/i

/** What an app link names, without its scheme; undefined for any other link. */
export function pathOfAppLink(url: string): string | undefined {
  const scheme = APP_SCHEMES.find((prefix) => url.toLowerCase().startsWith(prefix))
  return scheme && url.slice(scheme.length)
}

/** Content and messages carry links from outside; anything that could run code or reach files is refused. */
export const isAllowedLink = (url: string): boolean => OUTSIDE.test(url) || pathOfAppLink(url) !== undefined
