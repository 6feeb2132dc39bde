/*
 * Resolves a style written with theme tokens into a plain one. `resolveSx` takes lists apart,
 * passes marked styles through, and for the rest expands each shorthand before `resolveValue`
 * picks the lookup by the full property name. A lookup that finds no token gives the value back as
 * it came, so ordinary colours and lengths can be mixed in.
 */
import type { ImageStyle, TextStyle } from 'react-native'
import type { Theme } from '../tokens/theme'
import { isResolved, type PlainStyle } from './resolved'

/**
 * Builds dotted names from nested tables, such as `palette.slate3`.
 */
type Path<Table, Prefix extends string = ''> = {
  [Key in keyof Table & string]: Table[Key] extends string ? `${Prefix}${Key}` : Path<Table[Key], `${Prefix}${Key}.`>
}[keyof Table & string]

/** A colour of the theme by name, or any other colour value. */
type SxColor = Path<Theme['colors']> | (string & {})

const shorthands = {
  m: 'margin',
  mt: 'marginTop',
  mr: 'marginRight',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  marginX: 'marginHorizontal',
  marginY: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pr: 'paddingRight',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  paddingX: 'paddingHorizontal',
  paddingY: 'paddingVertical',
} as const

type Style = Omit<TextStyle, keyof ImageStyle> &
  Omit<ImageStyle, keyof TextStyle> &
  Pick<TextStyle, keyof ImageStyle & keyof TextStyle>
type ColorKey = Extract<keyof Style, `${string}Color` | 'color'>

type SxStyle = Omit<Style, ColorKey | 'borderRadius'> & { [Key in ColorKey]?: SxColor } & {
  [Key in keyof typeof shorthands]?: number | string
} & { borderRadius?: keyof Theme['radii'] | number }

/**
 * A style whose colours, distances and corners may name tokens of the theme. Margins and paddings of 0 to 11 are steps
 * of `space`, larger ones points. In a list later styles override earlier ones.
 */
export type Sx = SxStyle | PlainStyle | undefined | null | false | readonly Sx[]

const isShorthand = (key: string): key is keyof typeof shorthands => key in shorthands

function lookUpColor(value: string, { colors }: Theme): string {
  let found: unknown = colors
  for (const name of value.split('.')) {
    if (typeof found !== 'object' || found === null || !Object.hasOwn(found, name)) return value
    found = (found as Record<string, unknown>)[name]
  }
  // A path that stops at a group of colours, not at one, is given back unchanged.
  return typeof found === 'string' ? found : value
}

function lookUpSpace(value: unknown, { space }: Theme): unknown {
  const number = typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : value
  // `'3'` and 3 both give step 3, which is 16; 20 has no step and stays 20, and `'10%'` isn't a
  // number. Negative numbers have no step either and stay points.
  return typeof number === 'number' ? (space[number] ?? number) : value
}

function resolveValue(key: string, value: unknown, theme: Theme): unknown {
  // Comes before the check for strings, because numbers are looked up here as well.
  if (/^(margin|padding)/.test(key)) return lookUpSpace(value, theme)
  if (typeof value !== 'string') return value
  if (/color$/i.test(key)) return lookUpColor(value, theme)
  if (key === 'borderRadius') return theme.radii[value as keyof Theme['radii']] ?? value
  return value
}

export function resolveSx(sx: Sx, theme: Theme): PlainStyle {
  if (!sx) return {}
  // Parts are merged under their full names, so `padding` replaces an earlier `p`. The merged
  // style isn't marked: resolving it again would read its small distances as steps.
  if (Array.isArray(sx)) return Object.assign({}, ...sx.map((part: Sx) => resolveSx(part, theme)))
  if (isResolved(sx)) return sx
  const style: Record<string, unknown> = {}
  for (const [key, value] of Object.entries(sx)) {
    const name = isShorthand(key) ? shorthands[key] : key
    style[name] = resolveValue(name, value, theme)
  }
  return style as PlainStyle
}
