import { createContext, type ReactNode, useContext } from 'react'
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native'
import { translate } from '@/i18n'
import { resolveSx, type Sx } from '../styling/sx'
import { useTheme } from '../styling/ThemeProvider'
import { type TextVariant, typography } from '../tokens/typography'
import { growth, isTextLarge } from './growth'

const sizes = {
  xs: { fontSize: 12, lineHeight: 16 },
  sm: { fontSize: 14, lineHeight: 20 },
  md: { fontSize: 16, lineHeight: 24 },
} as const

/** What every component with a label takes: a translation key with its placeholders, or a text as it stands. */
export interface LabelProps {
  tx?: Parameters<typeof translate>[0]
  txOptions?: Parameters<typeof translate>[1]
  text?: string
}

export interface TextProps extends NativeTextProps, LabelProps {
  variant?: TextVariant
  weight?: keyof typeof typography.primary
  size?: keyof typeof sizes
  sx?: Sx
  style?: StyleProp<TextStyle>
  children?: ReactNode
  pointerEvents?: 'none' | 'auto'
}

/** A headline of this size is large already. Smaller ones grow like the text that they head. */
const LARGE = 22

/** Where text grows it needs more lines. One that has few can't grow as far. */
const roomFor = (lines: number | undefined, isLarge: boolean) => ({
  numberOfLines: lines && lines > 1 && isTextLarge() ? 2 * lines : lines,
  maxFontSizeMultiplier: lines || isLarge ? growth.label : growth.reading,
})

/** A run of text inside another keeps the look of the text around it, apart from what it sets itself. */
const InsideText = createContext(false)

const hasRuns = (content: ReactNode) => typeof content === 'object' && content !== null

export function Text(props: TextProps) {
  const { tx, txOptions, text, variant, weight, size, sx, style, children, pointerEvents, numberOfLines, ...rest } =
    props
  const theme = useTheme()
  const isRun = useContext(InsideText)
  const content = tx ? translate(tx, txOptions) : (text ?? children)
  const look: StyleProp<TextStyle> = [
    !isRun && { fontFamily: typography.primary.regular, ...theme.text.default },
    variant && theme.text[variant],
    size && sizes[size],
    weight && { fontFamily: typography.primary[weight] },
    resolveSx(sx, theme),
    style,
    pointerEvents && { pointerEvents },
  ]
  const isLarge = () => rest.accessibilityRole === 'header' && (StyleSheet.flatten(look).fontSize ?? 0) >= LARGE

  return (
    <NativeText
      accessibilityRole={rest.onPress ? 'link' : undefined}
      {...(isRun ? undefined : roomFor(numberOfLines, isLarge()))}
      {...rest}
      style={look}
    >
      {hasRuns(content) && !isRun ? <InsideText value={true}>{content}</InsideText> : content}
    </NativeText>
  )
}
