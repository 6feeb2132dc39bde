/*
 * Lays a dark veil with three pulsing hints over a card and takes itself away in two steps. First
 * `isLeaving` turns true, either because the parent sets `isLearnt` or because the time on show
 * has run out, and the layer fades. Then a second timer calls `onGone`. The component doesn't
 * unmount itself: the parent has to stop rendering it when `onGone` comes.
 */
import ExternalLink from 'lucide-react-native/icons/external-link'
import Redo from 'lucide-react-native/icons/redo-2'
import Undo from 'lucide-react-native/icons/undo-2'
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { AnimatedView, animation, transition, useReducedMotion } from '@/platform/motion'
import { aeroTheme, growth, Text } from '@/ui'

/**
 * Milliseconds, like the two below. An untouched layer is gone after 10,000 + 1000 = 11,000, or
 * after 10,000 with reduced motion, where nothing fades.
 */
const SHOWN_FOR = 10_000
const FADE = 1000
/**
 * The hints share one cycle, so their delays of 200, 1000 and 1600 keep the same distance in every
 * round. The last pulse ends at 1600 + 992 = 2592, before the first begins again at 200 + 3100 =
 * 3300.
 */
const CYCLE = 3100

interface CarouselInstructionsProps {
  /** The parent knows by now how the cards are turned over. */
  isLearnt: boolean
  /**
   * Called when the finger comes down and again when the press is complete, so one tap can call it
   * twice: it must bear repetition.
   */
  onTouch: () => void
  onGone: () => void
}

/** Lies over the first card and shows how the stack works. It is for the eyes alone: what lies below can be reached. */
export function CarouselInstructions({ isLearnt, onTouch, onGone }: CarouselInstructionsProps) {
  const isStill = useReducedMotion()
  const [isOver, setIsOver] = useState(false)
  const isLeaving = isLearnt || isOver
  // Calls the newest `onGone` without being a dependency. A parent that passes a new arrow
  // function with each render would otherwise restart the timer each time.
  const leave = useEffectEvent(onGone)
  useEffect(() => {
    // One timer runs at a time. When `isLeaving` turns true, the cleanup cancels the long one
    // before the short one starts, so `onGone` isn't called while the layer still fades.
    const timer = isLeaving ? setTimeout(leave, isStill ? 0 : FADE) : setTimeout(() => setIsOver(true), SHOWN_FOR)
    return () => clearTimeout(timer)
  }, [isLeaving, isStill])

  return (
    <AnimatedView
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.layer, !isStill && transition(FADE, 'opacity'), { opacity: isLeaving ? 0 : 1 }]}
    >
      <Pressable tabIndex={-1} focusable={false} onPressIn={onTouch} onPress={onTouch} style={styles.fill}>
        <View style={styles.top}>
          <Hint Icon={Undo} tx="previous" delay={200} turn={-20} isStill={isStill} />
          <DashedLine axis="vertical" />
          <Hint Icon={Redo} tx="next" delay={1000} turn={20} isStill={isStill} />
        </View>
        <DashedLine axis="horizontal" />
        <Hint Icon={ExternalLink} tx="open" delay={1600} turn={0} isStill={isStill} />
      </Pressable>
    </AnimatedView>
  )
}

interface HintProps {
  Icon: ComponentType<{ size: number; strokeWidth: number; color: string }>
  tx: 'previous' | 'next' | 'open'
  /** Each hint has its turn. */
  delay: number
  /**
   * Degrees at the height of the pulse: below zero the icon tips to the left, above zero to the
   * right, and at 0 it merely grows.
   */
  turn: number
  isStill: boolean
}

/**
 * The movement fills the first 32% of the cycle, 992 of 3100 ms, and the rest is a pause. Each
 * step lists scale and rotation in the same order, so that one blends into the next.
 */
const pulse = (delay: number, turn: number) =>
  animation(
    {
      from: { transform: [{ scale: 1 }, { rotate: '0deg' }] },
      '16%': { transform: [{ scale: 1.2 }, { rotate: `${turn}deg` }] },
      '32%': { transform: [{ scale: 1 }, { rotate: '0deg' }] },
      to: { transform: [{ scale: 1 }, { rotate: '0deg' }] },
    },
    {
      animationDelay: `${delay}ms`,
      animationDuration: `${CYCLE}ms`,
      animationTimingFunction: 'ease-in-out',
      animationIterationCount: 'infinite',
    },
  )

function Hint({ Icon, tx, delay, turn, isStill }: HintProps) {
  // Built once for each hint, so that a new render doesn't hand over new animations. A later
  // change of `delay` or `turn` has no effect. The words get a turn of 0 and stay upright.
  const [movements] = useState(() => ({ icon: pulse(delay, turn), text: pulse(delay, 0) }))
  return (
    <View style={styles.hint}>
      <AnimatedView style={isStill ? undefined : movements.icon}>
        <Icon size={56} strokeWidth={1.5} color="#FFFFFF" />
      </AnimatedView>
      <AnimatedView style={isStill ? undefined : movements.text}>
        <Text maxFontSizeMultiplier={growth.label} tx={`orvanta.carouselInstructions.${tx}`} style={styles.word} />
      </AnimatedView>
    </View>
  )
}

const DashedLine = ({ axis }: { axis: 'horizontal' | 'vertical' }) => {
  const isVertical = axis === 'vertical'
  // Replaces one of the zeros in `Line`, as it is spread after them: the vertical line then runs
  // from 0,0 to 0,100%.
  const end = isVertical ? { y2: '100%' } : { x2: '100%' }
  return (
    <Svg width={isVertical ? 1 : '100%'} height={isVertical ? '100%' : 1}>
      <Line x1={0} y1={0} x2={0} y2={0} {...end} stroke="#FFFFFF" strokeWidth={2} strokeDasharray="10 10" />
    </Svg>
  )
}

/**
 * The height of `top`, 189, and the 1 of the horizontal line make 190, the height of the card's
 * picture. Change them together.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: 'rgba(23, 25, 35, 0.84)',
  },
  fill: { flex: 1 },
  top: { height: 189, flexDirection: 'row' },
  hint: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, paddingHorizontal: 8 },
  word: { ...aeroTheme.text.semibold.sm, textAlign: 'center', color: '#FFFFFF' },
})
