import { useLayoutEffect, useRef } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import { toCss } from './css.web'
import { follow } from './sharedValue.web'

type MovingStyle = () => ViewStyle

interface AnimatedViewProps extends Omit<ViewProps, 'style'> {
  style?: unknown
}

const isMoving = (part: unknown): part is MovingStyle => typeof part === 'function'

/** The style itself is worked out by the view that bears it. */
export const useAnimatedStyle = (style: MovingStyle) => style

/** A view that React draws once, and that then moves by its element's own style. */
export function AnimatedView({ style, ...props }: AnimatedViewProps) {
  const view = useRef<View>(null)
  const parts = [style].flat(Number.POSITIVE_INFINITY)

  // After each drawing anew: values may have moved on since it began.
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    const ends = parts.filter(isMoving).map((part) => follow(() => Object.assign(element.style, toCss(part()))))
    return () => {
      for (const end of ends) end()
    }
  })
  return (
    <View ref={view} {...props} style={parts.map((part) => (isMoving(part) ? part() : part)) as ViewProps['style']} />
  )
}
