/*
 * Gathers the token sets into one constant object and derives the `Theme` type from it.
 */
import { buttons } from './buttons'
import { colors } from './colors'
import { borders, radii, space } from './spacing'
import { text } from './typography'

export const theme = { buttons, colors, radii, text, borders, space, types: { strictVariants: true } } as const

export type Theme = typeof theme
