/*
 * Gathers fixed colours and a scale of text sizes into one theme object. The scale is built once
 * for each of four font weights, so a style is picked by weight and then by size, as in
 * `aeroTheme.text.bold.lg`.
 */
import { typography } from './typography'

/**
 * The toasts put some of these names together from a type, such as `success` with `Primary` or
 * `Tertiary`, so a search for the full name doesn't find that use.
 */
const colors = {
  brandPrimary: '#30384D',
  brandSecondary: '#A0AEC0',
  brandTertiary: '#4A5568',
  brandAccentRust: '#9D3F21',
  brandAccentGold: '#FFB715',
  backgroundPrimary: '#FFFFFF',
  backgroundSecondary: '#F9F9F9',
  backgroundTertiary: '#EEEDF2',
  backgroundAlternativeSecondary: '#1D202D',
  backgroundAlternativeTertiary: '#7E8B9A',
  textDarker: '#171923',
  textLighter: '#53586A',
  textDisabled: '#A9A9A9',
  borderPrimary: '#E1E1E1',
  borderSecondary: '#EDF2F7',
  iconPrimary: '#2D3748',
  successPrimary: '#67C076',
  successSecondary: '#C1FBD5',
  successTertiary: '#E7FDEF',
  errorPrimary: '#D23F63',
  errorSecondary: '#EC9BAF',
  errorTertiary: '#FCEEF1',
  warningPrimary: '#F29B32',
  warningSecondary: '#FFE4C3',
  warningTertiary: '#FFF3E5',
  infoPrimary: '#6194F5',
  infoSecondary: '#CBDDFF',
  infoTertiary: '#E5EEFF',
  actionPrimary: 'hsla(223, 23%, 25%, 1)',
} as const

/**
 * Line heights are absolute, not factors: 26 × 1.2 = 31.2 and 14 × 1.4 = 19.6. From 32 upwards
 * they equal the font size.
 */
const scale = (fontFamily: string) => {
  const size = (fontSize: number, lineHeight: number) => ({ fontFamily, fontSize, lineHeight })
  return {
    '9xl': size(96, 96),
    '8xl': size(88, 88),
    '7xl': size(60, 60),
    '6xl': size(48, 48),
    '5xl': size(40, 40),
    '4xl': size(32, 32),
    '3xl': size(26, 31.2),
    '2xl': size(22, 28.6),
    xl: size(20, 28),
    lg: size(18, 27),
    base: size(16, 24),
    sm: size(14, 19.6),
    xs: size(12, 15.6),
  }
}

/** Colours and type of the components named `Aero…`. The type carries no colour: add one from `colors`. */
export const aeroTheme = {
  colors,
  text: {
    regular: scale(typography.primary.regular),
    medium: scale(typography.primary.medium),
    semibold: scale(typography.primary.semibold),
    bold: scale(typography.primary.bold),
  },
} as const

/**
 * Read from one weight; the others have the same sizes because `scale` builds all four.
 */
export type AeroTextSize = keyof typeof aeroTheme.text.regular
