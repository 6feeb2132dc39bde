/*
 * Fills its space with a centred column: a drawing on a round ground, hidden from screen readers,
 * and then the children. The caller's `style` comes after the page's own, so it can override the
 * padding or background.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Drawing } from '../pictures/drawing'
import { aeroTheme } from '../tokens/aero'

interface CentredPageProps {
  Drawing: Drawing
  circleSize?: number
  circleColor?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A whole page with little to say: a drawing in a circle, and its words below. */
export const CentredPage = (props: CentredPageProps) => {
  const { Drawing, circleSize = 56, circleColor = colors.backgroundTertiary, style, children } = props
  // Half the size as radius makes the square round: 56 gives 28. The drawing stays 32 wide
  // whatever the size of the circle.
  const circle = { width: circleSize, height: circleSize, borderRadius: circleSize / 2, backgroundColor: circleColor }
  return (
    <View style={[styles.page, style]}>
      <View aria-hidden style={[styles.circle, circle]}>
        <Drawing width={32} height={32} color={colors.brandPrimary} />
      </View>
      {children}
    </View>
  )
}

const { colors } = aeroTheme
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: colors.backgroundPrimary,
  },
  circle: { alignItems: 'center', justifyContent: 'center' },
})
