import type { ReactElement } from 'react'
import { unstable_createElement } from 'react-native'

declare module 'react-native' {
  /** Only in browsers: an element of the page that takes the same styles as a view. */
  function unstable_createElement(tag: string, props: object): ReactElement
}

// What `react-native-svg` is in a browser: there its elements are the page's own.
export const Svg = (props: object) => unstable_createElement('svg', props)
export default Svg

export const Circle = 'circle'
export const ClipPath = 'clipPath'
export const Defs = 'defs'
export const Ellipse = 'ellipse'
export const G = 'g'
export const Line = 'line'
export const LinearGradient = 'linearGradient'
export const Path = 'path'
export const Polygon = 'polygon'
export const Polyline = 'polyline'
export const Rect = 'rect'
export const Stop = 'stop'
