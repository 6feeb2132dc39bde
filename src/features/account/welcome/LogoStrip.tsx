/*
 * Draws a row of logos that glides to the left without end, or stands still under reduced motion.
 * The row holds the set twice and moves by exactly one set per round, so the jump back to the
 * start lands on an identical picture.
 */
import { StyleSheet, View } from 'react-native'
import { AnimatedView, animation, useReducedMotion } from '@/platform/motion'
import { Image } from '@/ui'

const logos = [
  require('~assets/onboarding-logos/Intro1.png') as number,
  require('~assets/onboarding-logos/Intro2.png') as number,
  require('~assets/onboarding-logos/Intro3.png') as number,
  require('~assets/onboarding-logos/Intro4.png') as number,
  require('~assets/onboarding-logos/Intro5.png') as number,
]

/** The set twice, so that it can start again unseen once the first has passed. */
const cells = [...logos, ...logos].map((source, place) => ({ source, key: `logo ${place}` }))
const MARGIN = 15
const WIDTH = 138
const HEIGHT = 60
/**
 * One logo takes 138 + 2 * 15 = 168, so five take 840. The styles use the same constants; a size
 * changed only there would make the loop jump.
 */
const SET = logos.length * (WIDTH + 2 * MARGIN)

const moving = animation(
  { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: -SET }] } },
  { animationDuration: '8000ms', animationTimingFunction: 'linear', animationIterationCount: 'infinite' },
)

export const LogoStrip = () => {
  // Without the animation the row rests at its start, with the first logo at the left edge.
  const isStill = useReducedMotion()
  return (
    <View aria-hidden style={styles.strip}>
      <AnimatedView style={[styles.row, !isStill && moving]}>
        {cells.map(({ source, key }) => (
          <Image key={key} source={source} resizeMode="contain" transition={0} style={styles.logo} />
        ))}
      </AnimatedView>
    </View>
  )
}

const styles = StyleSheet.create({
  // Large letters on a small phone take from the air around the logos first.
  strip: { height: HEIGHT + 80, flexShrink: 1, justifyContent: 'center', overflow: 'hidden', pointerEvents: 'none' },
  row: { flexDirection: 'row', width: 2 * SET },
  logo: { width: WIDTH, height: HEIGHT, marginHorizontal: MARGIN },
})
