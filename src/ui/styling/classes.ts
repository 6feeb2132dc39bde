/*
 * Turns the name of one utility class into a style. `styleOfClass` tries three readings in turn: a
 * colour from `colors`, a distance in steps of four points, and last a fixed entry in `others`.
 * The first that fits wins, so the tables have to be kept free of names that an earlier one would
 * catch.
 */
import { typography } from '../tokens/typography'
import type { PlainStyle } from './resolved'

const { primary: sofia, secondary: europa } = typography

/**
 * An entry here gives `bg-`, `text-` and `border-` classes at once. One named like a text size,
 * say `lg`, would take `text-lg` away from `others`, as colours are tried first.
 */
export const colors = {
  primary: '#30384D',
  accent: '#9D3F21',
  secondary: '#F4F2F1',
  tertiary: '#EEEDF2',
  'success-primary': '#E7FDEF',
  'success-secondary': '#1B6E35',
  white: '#FFFFFF',
  black: '#171923',
  'gray-100': '#F5F5F7',
  'gray-200': '#E6E8EC',
  'gray-300': '#667085',
  'blue-10': '#E5EEFF',
  'blue-500': '#2B5CC0',
  'yellow-10': '#FFF3E5',
  'yellow-500': '#8A5200',
}

export type ColorName = keyof typeof colors

/**
 * The `undefined` makes each lookup by an arbitrary string check for a missing entry.
 */
type Table<Value> = Readonly<Record<string, Value | undefined>>

/** Classes of a colour: `bg-white`, `text-gray-300`. */
const colored: Table<keyof PlainStyle> = { bg: 'backgroundColor', text: 'color', border: 'borderColor' }

/** Classes of a distance in steps of four points: `px-4`, `-ml-3`, `min-h-11`. */
const distances: Table<readonly (keyof PlainStyle)[]> = {
  m: ['marginTop', 'marginRight', 'marginBottom', 'marginLeft'],
  mx: ['marginLeft', 'marginRight'],
  my: ['marginTop', 'marginBottom'],
  mt: ['marginTop'],
  mr: ['marginRight'],
  mb: ['marginBottom'],
  ml: ['marginLeft'],
  p: ['paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft'],
  px: ['paddingLeft', 'paddingRight'],
  py: ['paddingTop', 'paddingBottom'],
  pt: ['paddingTop'],
  pr: ['paddingRight'],
  pb: ['paddingBottom'],
  pl: ['paddingLeft'],
  gap: ['gap'],
  w: ['width'],
  h: ['height'],
  'min-w': ['minWidth'],
  'min-h': ['minHeight'],
  leading: ['lineHeight'],
}

/**
 * Found by the whole name. The text sizes set `lineHeight` too, so a `leading-6` only counts when
 * it comes after them.
 */
const others: Table<PlainStyle> = {
  'flex-1': { flexGrow: 1, flexShrink: 1, flexBasis: '0%' },
  grow: { flexGrow: 1 },
  shrink: { flexShrink: 1 },
  'shrink-0': { flexShrink: 0 },
  'flex-row': { flexDirection: 'row' },
  'flex-wrap': { flexWrap: 'wrap' },
  'items-start': { alignItems: 'flex-start' },
  'items-center': { alignItems: 'center' },
  'justify-center': { justifyContent: 'center' },
  'justify-between': { justifyContent: 'space-between' },
  'content-center': { alignContent: 'center' },
  'self-start': { alignSelf: 'flex-start' },
  'w-full': { width: '100%' },
  'overflow-hidden': { overflow: 'hidden' },
  'opacity-50': { opacity: 0.5 },
  'opacity-80': { opacity: 0.8 },

  border: { borderWidth: 1 },
  'border-2': { borderWidth: 2 },
  'border-t': { borderTopWidth: 1 },
  'border-t-0': { borderTopWidth: 0 },
  'border-r': { borderRightWidth: 1 },
  'border-b': { borderBottomWidth: 1 },
  'border-l': { borderLeftWidth: 1 },
  'border-l-4': { borderLeftWidth: 4 },
  rounded: { borderRadius: 4 },
  'rounded-lg': { borderRadius: 8 },
  'rounded-xl': { borderRadius: 12 },
  'rounded-2xl': { borderRadius: 16 },
  'rounded-full': { borderRadius: 9999 },
  'rounded-t-2xl': { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  'rounded-r-2xl': { borderTopRightRadius: 16, borderBottomRightRadius: 16 },
  'rounded-b-2xl': { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  'rounded-l-2xl': { borderTopLeftRadius: 16, borderBottomLeftRadius: 16 },

  'text-xs': { fontSize: 12, lineHeight: 16 },
  'text-sm': { fontSize: 14, lineHeight: 20 },
  'text-normal': { fontSize: 15, lineHeight: 20 },
  'text-base': { fontSize: 16, lineHeight: 24 },
  'text-md': { fontSize: 17, lineHeight: 24 },
  'text-lg': { fontSize: 18, lineHeight: 28 },
  'text-xl': { fontSize: 20, lineHeight: 28 },
  'text-center': { textAlign: 'center' },
  'text-right': { textAlign: 'right' },
  'font-sofia': { fontFamily: sofia.regular },
  'font-sofia-medium': { fontFamily: sofia.medium },
  'font-sofia-bold': { fontFamily: sofia.bold },
  'font-europa': { fontFamily: europa.normal },
  underline: { textDecorationLine: 'underline' },
  'line-through': { textDecorationLine: 'line-through' },
  uppercase: { textTransform: 'uppercase' },
}

/** The style of one utility class. An unknown one stops the developer who wrote it, and is passed over by a parent's app. */
export function styleOfClass(name: string): PlainStyle | undefined {
  // The family ends at the first hyphen: `text-success-primary` gives `text` and
  // `success-primary`.
  const [, family = '', color = ''] = /^([a-z]+)-(.+)$/.exec(name) ?? []
  const colorKey = colored[family]
  // `text-sm` and `border-2` have a family of colours but name no colour, so they go on to the
  // readings below.
  if (colorKey && color in colors) return { [colorKey]: colors[color as ColorName] }

  // The number is what follows the last hyphen: `min-w-11` gives `min-w` and 11, so 44 points, and
  // `-ml-3` gives -12. `opacity-50` has this form too, but `opacity` is no distance, so it is left
  // to `others`.
  const [, minus, distance = '', steps] = /^(-?)(.+)-(\d+)$/.exec(name) ?? []
  const keys = distances[distance]
  if (keys) return Object.fromEntries(keys.map((key) => [key, (minus ? -4 : 4) * Number(steps)]))

  const style = others[name]
  if (__DEV__ && !style) throw new Error(`There is no utility class "${name}"`)
  return style
}
