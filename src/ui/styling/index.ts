export type { PlainStyle } from './resolved'
export { resolveSx, type Sx, type SxColor } from './sx'
export { ThemeProvider, useTheme } from './ThemeProvider'
export { getColor, tw } from './tw'
