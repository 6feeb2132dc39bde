import { createContext } from 'react'

/** Closes the sheet around the caller. */
export const SheetClose = createContext<() => void>(() => {})
