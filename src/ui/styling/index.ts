export { resolveSx, type Sx } from './sx'
export { ThemeProvider, useTheme } from './ThemeProvider'
export { getColor, tw } from './tw'
