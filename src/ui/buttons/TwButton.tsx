/*
 * Draws a button whose look comes from a table of utility classes, chosen by variant, while the
 * height is set as a plain style. The keys of the table are also the type of the variant, so a new
 * look needs only a new row.
 */
import type { ReactNode } from 'react'
import { Pressable, Text } from 'react-native'
import { tw } from '../styling/tw'
import { growth } from '../text/growth'

const looks = {
  primary: { box: 'bg-primary', label: 'text-white' },
  outline: { box: 'bg-white border-2 border-primary', label: 'text-primary' },
  'outline-light': { box: 'bg-white border-2 border-gray-300', label: 'text-gray-300' },
  white: { box: 'bg-white', label: 'text-primary' },
  light: { box: 'bg-gray-300', label: 'text-white' },
} as const

export interface TwButtonProps {
  children: ReactNode
  onPress?: () => void
  variant?: '' | keyof typeof looks
  size?: 'sm'
  width?: number
  disabled?: boolean
}

/** The button of the utility classes. A disabled one still takes the touch, so that nothing behind it reacts. */
export function TwButton({ children, onPress, variant = '', size, width, disabled = false }: TwButtonProps) {
  // An empty variant falls to 'light' through `||`; a name that isn't in the table gives undefined
  // and lands on the same look through `??`.
  const look = looks[variant || 'light'] ?? looks.light
  const height = size === 'sm' ? 42 : 52
  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={disabled}
      onPress={() => {
        // The `Pressable` is never told to be disabled, only labelled so; this check alone holds
        // the callback back.
        if (!disabled) onPress?.()
      }}
      style={({ pressed }) => [
        tw(`grow shrink-0 items-center justify-center overflow-hidden rounded-2xl mb-2 px-4 py-1 ${look.box}`),
        { minHeight: height, width },
        disabled ? tw('opacity-50') : pressed && tw('opacity-80'),
      ]}
    >
      <Text
        maxFontSizeMultiplier={growth.label}
        style={tw(`font-sofia-bold text-center ${size === 'sm' ? 'text-xs' : 'text-sm'} ${look.label}`)}
      >
        {children}
      </Text>
    </Pressable>
  )
}
