import type { Maybe } from './maybe'

export type Sys = { id: string }
export type Items<T> = Maybe<{ items?: Maybe<readonly Maybe<T>[]> }>

/** The entries of a collection; withdrawn ones leave gaps. */
export const itemsOf = <T>(collection: Items<T>): T[] =>
  (collection?.items ?? []).filter((item): item is T => item !== null && item !== undefined)
