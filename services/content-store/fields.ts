import { GraphQLError } from 'graphql'
import type { Language, Localized, Markup } from '../catalogue'
import { richText } from '../richtext'
import { daysBefore, type View } from '../view'

/**
 * Entries are plain objects in the shape of the schema. What is costly or leads to other entries is a method,
 * which the GraphQL library calls only for a field that the document selects.
 */
export type Entry = { __typename: string; sys: Sys } & Record<string, unknown>
export type Sys = { id: string; publishedAt: string }

/** The value that every field method gets from the GraphQL library beside its arguments. */
export type Store = { entry(id: string, view: View): Entry | undefined }

/** Entries without a date of their own count as a year old. */
export const sys = (id: string, view: View, daysAgo = 365, minutesLater = 0): Sys => ({
  id,
  publishedAt: new Date(daysBefore(view.now, daysAgo).getTime() + minutesLater * 60_000).toISOString(),
})

const LANGUAGES: Record<string, Language | undefined> = { 'en-US': 'en', es: 'es' }

export const inLocale = (view: View, locale: string | null | undefined): View => {
  if (!locale) return view
  const language = LANGUAGES[locale]
  if (!language) throw new GraphQLError(`Unknown locale: ${locale}`)
  return { ...view, language }
}

export const text = (content: Localized<Markup> | undefined, view: View) =>
  content && ((_: unknown, { entry }: Store) => richText(content[view.language], (id) => entry(id, view)))

const MOST = 1000

export type Range = { skip?: number | null; limit?: number | null }

export const collection =
  <T, Item>(all: readonly T[], build: (one: T) => Item) =>
  (range: Range = {}) => {
    const skip = range.skip ?? 0
    const limit = range.limit ?? 100
    if (skip < 0 || limit < 0 || limit > MOST) {
      throw new GraphQLError(`skip must not be negative and limit lie between 0 and ${MOST}`)
    }
    return { total: all.length, items: all.slice(skip, skip + limit).map(build) }
  }

export const found = <T>(ids: readonly string[] | undefined, find: (id: string) => T | undefined): T[] =>
  (ids ?? []).flatMap((id) => find(id) ?? [])
