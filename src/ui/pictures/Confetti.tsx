/*
 * Scatters 48 pieces by arithmetic on their index and lets each fall once by its own animation.
 * Nothing is drawn where less motion is asked for.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AnimatedView, animation, useReducedMotion } from '@/platform/motion'

const COLORS = ['#FFB715', '#E4664A', '#7FA35B', '#8FB4C6', '#F18A98', '#F39A3D']

/** The same shower every time: scattered by a fixed rule, not by chance. */
const scatter = () =>
  Array.from({ length: 48 }, (_, index) => {
    // 61 and 100 share no factor, so no two pieces start at the same place: 0, 61, 22, 83 and so
    // on.
    const spread = (index * 61) % 100
    // From -30 to 29; piece 1 gets 7 and so turns by 360 + 7 * 12 = 444 degrees.
    const sway = ((index * 37) % 60) - 30
    const look = {
      left: `${spread}%` as const,
      width: 6 + (index % 3) * 2,
      height: index % 4 === 0 ? 6 : 12,
      borderRadius: index % 4 === 0 ? 6 : 2,
      backgroundColor: COLORS[index % COLORS.length],
    }
    // Filling both ways keeps a piece above the edge during its delay and unseen after its fall.
    // The last is done within 4.5 seconds.
    const falling = animation(
      {
        from: { top: '-5%', opacity: 1, transform: [{ translateX: 0 }, { rotate: '0deg' }] },
        '80%': { opacity: 1 },
        to: { top: '100%', opacity: 0, transform: [{ translateX: sway }, { rotate: `${360 + sway * 12}deg` }] },
      },
      {
        animationDelay: `${(index * 83) % 900}ms`,
        animationDuration: `${2200 + ((index * 131) % 1400)}ms`,
        animationTimingFunction: 'linear',
        animationFillMode: 'both',
      },
    )
    return { key: `piece ${index}`, style: [look, falling] }
  })

/** Confetti that falls once over its parent and lets touches through. */
export function Confetti() {
  const isStill = useReducedMotion()
  const [pieces] = useState(scatter)
  if (isStill) return null
  return (
    <View aria-hidden style={styles.layer}>
      {pieces.map(({ key, style }) => (
        <AnimatedView key={key} style={[styles.piece, style]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute' },
})
