export type InLocale = { locale: string }
export type ById = { id: string; locale?: string }
export type ByIds = { ids: readonly string[] }
/** A slice of a long list; the documents name the usual one. */
export type Page = { locale?: string; skip?: number; limit?: number }
