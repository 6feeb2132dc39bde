/*
 * Hands one fixed theme down by context, with the same theme as default where no provider stands
 * above.
 */
import { createContext, type ReactNode, useContext } from 'react'
import { type Theme, theme } from '../tokens/theme'

const ThemeContext = createContext<Theme>(theme)

export function ThemeProvider({ children }: { children: ReactNode }) {
  return <ThemeContext value={theme}>{children}</ThemeContext>
}

export const useTheme = (): Theme => useContext(ThemeContext)
