/*
 * Draws a white card over a dimmed backdrop, both driven by one shared `offset`: 0 is the card in
 * its place, and larger values lie further down. A pan on the upper edge writes the offset while
 * the finger moves. On release the card either springs back to 0 or runs off downwards, and the
 * screen is left shortly after.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { goBack } from '@/core/navigation'
import { AnimatedView, scheduleOnRN, useAnimatedStyle, useSharedValue, withSpring } from '@/platform/motion'
import { KeyboardAwareScroll } from './KeyboardAwareScroll'
import { ModalHandle } from './ModalHandle'

/** How far, or how fast in points a second, a finger pulls the card down to close it. */
const FAR = 100
const FAST = 500
const BELOW_THE_SCREEN = 1200

/**
 * The delay of 200 ms lets the card be seen moving away before the screen goes.
 */
const closeSoon = () => {
  setTimeout(goBack, 200)
}

/** Android's own modals cover the page below, so this one draws its card itself; its upper edge pulls it down. */
export function ModalPage({ children }: { children: ReactNode }) {
  const offset = useSharedValue(0)
  const pull = Gesture.Pan()
    .maxPointers(1)
    .onUpdate(({ translationY }) => {
      // An upward drag gives a negative translation; the floor of 0 keeps the card from rising
      // above its place.
      offset.value = Math.max(0, translationY)
    })
    .onEnd(({ translationY, velocityY }) => {
      // Either limit passed is enough to close: a slow pull of 120 points does it, and so does a
      // flick of 30 points at a speed of 600. At exactly 100 and 500 the card springs back.
      if (velocityY <= FAST && translationY <= FAR) {
        offset.value = withSpring(0)
        return
      }
      offset.value = withSpring(BELOW_THE_SCREEN, { velocity: 20, damping: 50, stiffness: 100 })
      scheduleOnRN(closeSoon)
    })
  // The backdrop fades as the card goes down: at an offset of 200 it keeps 0.75 of its opacity, at
  // 800 nothing.
  const dimmed = useAnimatedStyle(() => ({ opacity: 1 - offset.value / 800 }))
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }))
  return (
    <View style={styles.page}>
      <AnimatedView style={[StyleSheet.absoluteFill, styles.backdrop, dimmed]} />
      <AnimatedView style={[styles.card, moved]}>
        <GestureDetector gesture={pull}>
          <View collapsable={false} style={styles.edge}>
            <ModalHandle style={styles.handle} />
          </View>
        </GestureDetector>
        <KeyboardAwareScroll>{children}</KeyboardAwareScroll>
      </AnimatedView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#FFFFFF',
  },
  edge: { paddingTop: 16 },
  handle: { backgroundColor: '#FFFFFF' },
})
