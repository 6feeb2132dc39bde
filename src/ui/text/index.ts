export { type LabelProps, Text, type TextProps } from './Text'
