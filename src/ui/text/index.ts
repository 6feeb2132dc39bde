export { asHeading, asPageTitle } from './asHeading'
export { fingerHigh } from './fingerHigh'
export { growth, isTextLarge } from './growth'
export { type LabelProps, Text, type TextProps } from './Text'
