import type { ImageStyle, TextStyle } from 'react-native'

/** A style that views, texts and pictures all take. */
export type PlainStyle = TextStyle & ImageStyle

const resolved = new WeakSet<object>()

/** Marks a style whose numbers are points already, so that `sx` doesn't read them as steps of the spacing scale. */
export function markResolved(style: PlainStyle): PlainStyle {
  resolved.add(style)
  return style
}

export const isResolved = (style: object): style is PlainStyle => resolved.has(style)
