export { asHeading } from './asHeading'
export { type LabelProps, Text, type TextProps } from './Text'
