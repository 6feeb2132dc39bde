/*
 * Gives the screens their motion in the browser: CSS carries out transitions and key frames, while
 * shared values are moved frame by frame from code.
 */
import { StyleSheet, type ViewStyle } from 'react-native'
import { transformOf } from './css.web'
import type { Course, Frames } from './types'

export { AnimatedView, useAnimatedStyle } from './AnimatedView.web'
export { Easing, withSpring, withTiming } from './movements.web'
export { useSharedValue } from './sharedValue.web'

/** Nothing runs beside the screens here. */
export const scheduleOnRN = <Given extends unknown[]>(run: (...given: Given) => void, ...given: Given) => run(...given)

/**
 * Read at each call without subscribing, so a changed setting shows only at the next drawing.
 */
export const useReducedMotion = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches

/**
 * Names turn into CSS spelling, joined by commas: `['opacity', 'backgroundColor']` gives
 * `opacity,background-color`.
 */
export const transition = (milliseconds: number, properties: string | string[], easing = 'ease') => ({
  transitionProperty: String(properties).replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`),
  transitionDuration: `${milliseconds}ms`,
  transitionTimingFunction: easing,
})

export function animation(frames: Frames, course: Course) {
  // Key frames take `transform` as text: `[{ translateX: 5 }, { scale: 2 }]` becomes
  // `translateX(5px) scale(2)`.
  const animationKeyframes = Object.fromEntries(
    Object.entries(frames).map(([time, { transform, ...frame }]) => [
      time,
      { ...frame, ...(transform && { transform: transformOf(transform) }) },
    ]),
  )
  // Only styles that are created beforehand can hold key frames.
  return StyleSheet.create({ moving: { animationKeyframes, ...course } as ViewStyle }).moving
}
