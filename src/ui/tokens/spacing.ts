import { colors } from './colors'

/** Named distances in points. */
export const spacing = {
  micro: 2,
  tiny: 4,
  extraSmall: 8,
  small: 12,
  medium: 16,
  large: 24,
  extraLarge: 32,
  huge: 48,
  massive: 64,
} as const

/** The steps that margins and paddings of an `sx` style name by number. */
export const space = [0, 4, 8, 16, 24, 32, 40, 48, 56, 64, 128, 256] as const

export const radii = { none: 0, sm: 2, md: 4, lg: 8, xl: 16, xxl: 32, full: 9999 } as const

export const borders = { light: `1px solid ${colors.separator}` } as const

/** Milliseconds. */
export const timing = { quick: 300 } as const
