/*
 * Button looks keyed by name; all but `link` spread in one shared box and then set their own
 * surface.
 */
import { colors } from './colors'

/**
 * `px` and `py` are indexes into `space`, so they give 4 and 8 points.
 */
const base = { px: 1, py: 2, minWidth: 64, borderRadius: 'lg' } as const

/** The looks of the theme button, written as `sx` styles. */
export const buttons = {
  primary: { ...base, backgroundColor: 'backgroundPrimary' },
  secondary: { ...base, backgroundColor: 'palette.primary200' },
  tertiary: { ...base, backgroundColor: 'palette.tertiary100' },
  outline: {
    ...base,
    color: colors.palette.primary100,
    backgroundColor: 'transparent',
    borderWidth: 1,
    borderColor: 'border',
  },
  link: { color: colors.palette.primary100, backgroundColor: 'transparent', px: 0, minWidth: 0 },
} as const

export type ButtonVariant = keyof typeof buttons
