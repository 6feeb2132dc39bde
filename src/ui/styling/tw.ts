import { type ColorName, colors, styleOfClass } from './classes'
import { markResolved, type PlainStyle } from './resolved'

const styles = new Map<string, PlainStyle>()

/** The style that a text of utility classes stands for, the last winning: `tw('flex-1 px-4 text-primary')`. */
export function tw(classes: string): PlainStyle {
  let style = styles.get(classes)
  if (!style) {
    const names = classes.split(/\s+/).filter(Boolean)
    style = markResolved(Object.assign({}, ...names.map(styleOfClass)))
    styles.set(classes, style)
  }
  return style
}

/** The value of a colour name of the utility classes, for properties that take a colour. */
export const getColor = (name: ColorName): string => colors[name]
