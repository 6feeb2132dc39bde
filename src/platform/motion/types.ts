/*
 * Describes key-frame animations in terms that both halves of `animation` accept.
 */
import type { ViewStyle } from 'react-native'

/** Keys are `from`, `to` and percentages. */
export type Frames = Record<string, Pick<ViewStyle, 'opacity' | 'top'> & { transform?: Step[] }>

/**
 * The order of steps counts: moving then turning ends elsewhere than turning then moving.
 */
type Step = { translateX: number } | { rotate: string } | { scale: number }

export interface Course {
  animationDuration: `${number}ms`
  animationDelay?: `${number}ms`
  animationTimingFunction: 'linear' | 'ease-in-out'
  animationIterationCount?: 'infinite'
  animationDirection?: 'alternate'
  animationFillMode?: 'both'
}
