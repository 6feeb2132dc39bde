import { createContext } from 'react'

/** What stands beside the pages. */
export const askedEverywhere = new Set<string>()

/** The endpoints that the queries of a page ask; each page brings a set of its own. */
export const Asked = createContext(askedEverywhere)
