/*
 * Draws a bordered strip around its children, with a shadow cast upwards onto the page.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { aeroTheme, Standing } from '@/ui'

/** What a page asks for at its end; it stays in place while the page scrolls. */
export function BottomPanel({ children, isWide = false }: { children: ReactNode; isWide?: boolean }) {
  const { bottom } = useSafeAreaInsets()
  // The inset replaces the padding instead of adding to it: 34 gives 34, 0 gives 16. The wide
  // style comes after the panel's, so its zero lets children reach both edges.
  return (
    <Standing style={[styles.panel, isWide && styles.wide, { paddingBottom: Math.max(bottom, 16) }]}>
      {children}
    </Standing>
  )
}

const { colors } = aeroTheme

const styles = StyleSheet.create({
  panel: {
    gap: 8,
    paddingTop: 16,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.borderSecondary,
    backgroundColor: colors.backgroundPrimary,
    boxShadow: '0 -4px 12px rgba(48, 56, 77, 0.08)',
  },
  wide: { paddingHorizontal: 0 },
})
