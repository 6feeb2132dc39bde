import { createContext, type ReactNode, use, useMemo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

export type AeroSelectorVariant = 'big-text' | 'small-text' | 'big-image' | 'small-image' | 'big-image-horizontal'

interface AeroSelector {
  selectedValue?: string
  selectedValues: readonly string[]
  onValueChange: (value: string) => void
  onValuesChange: (values: string[]) => void
  variant: AeroSelectorVariant
  multiple: boolean
}

export interface AeroSelectorProviderProps<Value extends string> {
  value?: Value | null
  values?: readonly Value[]
  /** Called on every press, also on the chosen option. */
  onValueChange?: (value: Value) => void
  onValuesChange?: (values: Value[]) => void
  variant?: AeroSelectorVariant
  multiple?: boolean
  /** For those who can't see it above the answers, of which one is taken. */
  question?: string
  /** Of the group that bears the question's name. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const AeroSelectorContext = createContext<AeroSelector | null>(null)
const doNothing = () => {}
const none: readonly never[] = []

/** Shares one question's answer with the `AeroSelectorOption`s inside. */
export function AeroSelectorProvider<Value extends string>(props: AeroSelectorProviderProps<Value>) {
  const { value, values = none, onValueChange = doNothing, onValuesChange = doNothing, children } = props
  const { variant = 'big-text', multiple = false, question, style } = props
  const selector = useMemo(
    () => ({
      selectedValue: value ?? undefined,
      selectedValues: values,
      // Options report the values that the same screen gave them.
      onValueChange: onValueChange as AeroSelector['onValueChange'],
      onValuesChange: onValuesChange as AeroSelector['onValuesChange'],
      variant,
      multiple,
    }),
    [value, values, onValueChange, onValuesChange, variant, multiple],
  )
  return (
    <AeroSelectorContext value={selector}>
      <View accessibilityRole={multiple ? undefined : 'radiogroup'} aria-label={question} style={[{ gap: 12 }, style]}>
        {children}
      </View>
    </AeroSelectorContext>
  )
}

export function useAeroSelector(): AeroSelector {
  const selector = use(AeroSelectorContext)
  if (!selector) throw new Error('AeroSelector components must be used within AeroSelectorProvider')
  return selector
}
