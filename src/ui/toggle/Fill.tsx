import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AnimatedView, transition } from '@/platform/motion'

interface FillProps {
  isOn: boolean
  style: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The layer over a control's outer shape that fades in as it turns on, with whatever lies on it. */
export const Fill = ({ isOn, style, children }: FillProps) => (
  <AnimatedView style={[styles.fill, style, fading, { opacity: isOn ? 1 : 0 }]}>{children}</AnimatedView>
)

const fading = transition(300, 'opacity', 'ease-in-out')

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
