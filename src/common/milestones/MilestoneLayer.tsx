import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { onBack } from '@/platform'
import {
  AnimatedView,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from '@/platform/motion'
import { Button, Confetti, getColor, Text, typography } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { WindowLayer } from '@/ui/overlay/WindowLayer'
import { InUse } from '@/ui/quiet'
import { MilestoneBadge } from './MilestoneBadge'
import type { MilestonePopupContent } from './popupContent'

const COMING = 300
const GOING = 100

interface MilestoneLayerProps {
  content: MilestonePopupContent
  onClose: () => void
}

/** The dimmed screen with the card. The badge drops in with a little swing, unless the parent's phone moves less. */
export function MilestoneLayer({ content, onClose }: MilestoneLayerProps) {
  // What is asked for while another pop-up shows comes when that one has gone.
  const [current, setCurrent] = useState(content)
  const opacity = useSharedValue(0)
  const arrival = useSharedValue(0)
  const isStill = useReducedMotion()
  const width = useFrameWidth() - 48
  useLanguage()

  useEffect(() => {
    if (content !== current) {
      opacity.value = withTiming(0, { duration: GOING })
      const timer = setTimeout(() => setCurrent(content), GOING)
      return () => clearTimeout(timer)
    }
    opacity.value = withTiming(1, { duration: COMING })
    arrival.value = isStill ? 1 : 0
    if (!isStill) arrival.value = withDelay(COMING / 2, withSpring(1, { damping: 9, stiffness: 120 }))
  }, [content, current, opacity, arrival, isStill])

  const close = () => {
    opacity.value = withTiming(0, { duration: GOING, easing: Easing.linear })
    setTimeout(onClose, GOING)
  }
  useEffect(() => onBack(onClose), [onClose])

  const layer = useAnimatedStyle(() => ({ opacity: opacity.value }))
  const badge = useAnimatedStyle(() => ({
    transform: [{ scale: 0.5 + 0.5 * arrival.value }, { rotate: `${(1 - arrival.value) * -18}deg` }],
  }))

  return (
    <WindowLayer>
      <InUse />
      <AnimatedView style={[styles.layer, layer]}>
        <Pressable tabIndex={-1} aria-hidden onPress={close} style={StyleSheet.absoluteFill} />
        <View role="dialog" aria-modal aria-label={current.title} style={[styles.card, { width }]}>
          {current.picture === undefined ? null : (
            <AnimatedView style={badge}>
              <MilestoneBadge width={114} picture={current.picture} />
            </AnimatedView>
          )}
          <Text accessibilityRole="header" text={current.title} style={styles.title} />
          <Text text={current.text} style={styles.text} />
          <View style={styles.button}>
            <Button variant="primary" text={current.cta || translate('common.gotIt')} onPress={close} />
          </View>
        </View>
        {isStill ? null : <Confetti />}
      </AnimatedView>
    </WindowLayer>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { alignItems: 'center', padding: 24, borderRadius: 24, backgroundColor: '#FFFFFF' },
  title: {
    marginTop: 16,
    fontFamily: typography.primary.bold,
    fontSize: 22,
    lineHeight: 28,
    textAlign: 'center',
    color: getColor('primary'),
  },
  text: {
    marginTop: 8,
    fontFamily: typography.primary.medium,
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
    color: getColor('gray-300'),
  },
  button: { width: 160, marginTop: 20 },
})
