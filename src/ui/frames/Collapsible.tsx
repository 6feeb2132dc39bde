/*
 * Animates the height of a clipping frame around children that stay mounted. The content lies
 * absolutely in the frame, so its measured height doesn't depend on how far the frame is open; the
 * frame takes that height times an openness from 0 to 1. `isShown` turns true as opening starts,
 * but false only after the closing slide has ended.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AnimatedView, scheduleOnRN, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion'
import { timing } from '../tokens/spacing'

/** Slides its children open and shut. Shut, they keep their state but can't be reached. */
export function Collapsible({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [isShown, setIsShown] = useState(isOpen)
  const openness = useSharedValue(isOpen ? 1 : 0)
  const height = useSharedValue(0)

  useEffect(() => {
    if (isOpen) setIsShown(true)
    openness.value = withTiming(isOpen ? 1 : 0, { duration: timing.quick }, (finished) => {
      // A closing slide cut short by a new opening doesn't count as finished, so it can't hide the
      // frame again.
      if (finished && !isOpen) scheduleOnRN(setIsShown, false)
    })
  }, [isOpen, openness])

  const slide = useAnimatedStyle(() => ({ height: height.value * openness.value }))
  return (
    <AnimatedView style={[styles.frame, slide, !isShown && styles.hidden]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => {
          // Hidden content is laid out with height 0. Passing that over keeps the last real height
          // for the next opening.
          if (nativeEvent.layout.height > 0) height.value = nativeEvent.layout.height
        }}
      >
        {children}
      </View>
    </AnimatedView>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  hidden: { display: 'none' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
})
