import Animated, { type CSSAnimationProperties, type CSSTransitionProperties } from 'react-native-reanimated'
import type { Course, Frames } from './types'

export {
  type AnimatedStyle,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
export { scheduleOnRN } from 'react-native-worklets'

export const AnimatedView = Animated.View

/** The style of an `AnimatedView` whose `properties` glide to their new values. */
export const transition = (
  milliseconds: number,
  properties: CSSTransitionProperties['transitionProperty'],
  easing: 'ease' | 'ease-in-out' | 'ease-out' = 'ease',
): CSSTransitionProperties => ({
  transitionProperty: properties,
  transitionDuration: milliseconds,
  transitionTimingFunction: easing,
})

/** The style of an `AnimatedView` that moves through `frames` by itself. */
export const animation = (frames: Frames, course: Course): CSSAnimationProperties => ({
  animationName: frames,
  ...course,
})
