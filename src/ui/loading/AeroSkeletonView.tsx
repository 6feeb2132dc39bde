/*
 * Draws a box whose size, rounding and colour are its props, used directly as a style.
 */
import type { ViewStyle } from 'react-native'
import { AnimatedView, animation } from '@/platform/motion'

type AeroSkeletonViewProps = Pick<ViewStyle, 'width' | 'height' | 'borderRadius' | 'backgroundColor' | 'aspectRatio'>

/** A pulsing box in the place of what is still loading. */
export const AeroSkeletonView = (props: AeroSkeletonViewProps) => <AnimatedView style={[props, pulsing]} />

/**
 * Alternating runs fade down and back, so a full pulse takes one second.
 */
const pulsing = animation(
  { from: { opacity: 1 }, to: { opacity: 0.5 } },
  {
    animationDuration: '500ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
)
