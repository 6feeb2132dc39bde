/** Texts with plain tables are left out on Android. */
export const isDrawable = (html: string): boolean => !html.includes('<table>')
