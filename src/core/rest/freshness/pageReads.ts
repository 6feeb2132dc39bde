import { createContext, use } from 'react'

/** What stands beside the pages. */
export const readBesidePages = new Set<string>()

/** The endpoints whose answers a page reads; each page brings a set of its own. */
export const PageReads = createContext(readBesidePages)

/** Query hooks note by themselves what they read; this is for what looks into the cache without one. */
export function useReads(names: readonly string[]): void {
  const page = use(PageReads)
  for (const name of names) page.add(name)
}
