/*
 * Builds the text variants of the theme from sizes, line heights, font families and colours.
 * Family names go from `fonts` through `typography` into `face`, whose results fill `text`.
 */
import type { TextStyle } from 'react-native'
import { colors } from './colors'

/**
 * Each name must match a key of `customFontsToLoad`, or the style asks for a family that has no
 * file there.
 */
const fonts = {
  europa: { normal: 'Europa-Regular' },
  sofiaPro: {
    regular: 'SofiaPro-Regular',
    medium: 'SofiaPro-Medium',
    semibold: 'SofiaPro-SemiBold',
    bold: 'SofiaPro-Bold',
    black: 'SofiaPro-Black',
  },
} as const

export const typography = { fonts, primary: fonts.sofiaPro, secondary: fonts.europa } as const

const { regular, medium, bold } = typography.primary
/**
 * A weight is chosen by its family name, so no `fontWeight` is set.
 */
const face = (fontSize: number, lineHeight: number, fontFamily: string) => ({ fontSize, lineHeight, fontFamily })

const body = { ...face(15, 20, regular), color: colors.text }
/**
 * Serves both `bodyEmphasized` and `bodyBold`, so a change here alters the two together.
 */
const bodyStrong = { ...face(15, 20, bold), color: colors.text }

/** Text variants. The last five carry a colour only: each is the label colour of the button look of its name. */
export const text = {
  default: { fontSize: 15, lineHeight: 20, color: colors.text },
  largeTitle: face(34, 41, regular),
  largeTitleEmphasized: face(34, 41, bold),
  title1: face(28, 34, medium),
  title1Emphasized: face(28, 34, bold),
  title2: face(22, 28, regular),
  title2Emphasized: face(22, 28, bold),
  title3: face(20, 25, regular),
  title3Emphasized: face(20, 25, medium),
  subhead: face(17, 22, regular),
  footnote: face(13, 18, regular),
  body,
  bodyEmphasized: bodyStrong,
  bodyBold: bodyStrong,
  primary: { color: colors.textContrast },
  secondary: { color: colors.textContrast },
  tertiary: { color: colors.text },
  outline: { color: colors.palette.primary100 },
  link: { color: colors.palette.primary100 },
} satisfies Record<string, TextStyle>

/**
 * `satisfies` checks the entries yet keeps their keys, so this stays a union of the names.
 */
export type TextVariant = keyof typeof text
