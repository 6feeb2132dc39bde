import { createContext, use } from 'react'

export const ReachableContext = createContext(true)

/** Whether what calls it is in front, and not the page or card beside that. */
export const useIsReachable = (): boolean => use(ReachableContext)
