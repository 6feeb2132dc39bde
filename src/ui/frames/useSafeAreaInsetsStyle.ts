/*
 * Turns a list of edges into a padding style, taking the sizes from the safe area insets.
 */
import { useMemo } from 'react'
import type { ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

export type SafeAreaEdge = 'top' | 'bottom' | 'left' | 'right'

const paddings = {
  top: 'paddingTop',
  bottom: 'paddingBottom',
  left: 'paddingLeft',
  right: 'paddingRight',
} as const

/** Pads each listed edge by the device's inset there. */
export function useSafeAreaInsetsStyle(edges: readonly SafeAreaEdge[] = []): ViewStyle {
  const insets = useSafeAreaInsets()
  // Joined to a string, the edges compare by content, so a caller may write the array inline and
  // still get the same style object back.
  const listed = edges.join()
  return useMemo(
    () =>
      Object.fromEntries(
        listed ? listed.split(',').map((edge) => [paddings[edge as SafeAreaEdge], insets[edge as SafeAreaEdge]]) : [],
      ),
    [listed, insets],
  )
}
