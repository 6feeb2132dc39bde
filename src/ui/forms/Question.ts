import { createContext } from 'react'

/** What a field asks, for those who can't see it above the answers. */
export const Question = createContext<string | undefined>(undefined)
