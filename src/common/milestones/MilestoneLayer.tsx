/*
 * Dims the screen and shows one card over it, both faded through a single shared opacity. The card
 * is drawn from `current`, which lags behind `content`: new content first fades the old card out,
 * and only then is it copied over and faded in. A tap beside the card or on its button fades out
 * before it calls `onClose`, while `onBack` is handed `onClose` itself, without a fade.
 */
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { onBack } from '@/platform'
import { AnimatedView, Easing, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion'
import { Button, getColor, Text, typography } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { WindowLayer } from '@/ui/overlay/WindowLayer'
import { InUse } from '@/ui/quiet'
import { MilestoneBadge } from './MilestoneBadge'
import type { MilestonePopupContent } from './popupContent'

const COMING = 300
/**
 * Also the delay of the timers that follow a fade out, so that the card has gone before it is
 * replaced or closed.
 */
const GOING = 100

interface MilestoneLayerProps {
  content: MilestonePopupContent
  onClose: () => void
}

/** The dimmed screen with the card. */
export function MilestoneLayer({ content, onClose }: MilestoneLayerProps) {
  // What is asked for while another pop-up shows comes when that one has gone.
  const [current, setCurrent] = useState(content)
  const opacity = useSharedValue(0)
  // Leaves 24 on either side of the centred card: a frame of 375 gives a card of 327.
  const width = useFrameWidth() - 48
  useLanguage()

  useEffect(() => {
    // Compared by identity, so a new object with the same words fades out and in again. On the
    // first run both are the same object, and the card fades in at once.
    if (content !== current) {
      opacity.value = withTiming(0, { duration: GOING })
      const timer = setTimeout(() => setCurrent(content), GOING)
      // Content that changes again within the 100 ms drops the pending swap, so the one in between
      // is never drawn.
      return () => clearTimeout(timer)
    }
    opacity.value = withTiming(1, { duration: COMING })
  }, [content, current, opacity])

  const close = () => {
    opacity.value = withTiming(0, { duration: GOING, easing: Easing.linear })
    setTimeout(onClose, GOING)
  }
  useEffect(() => onBack(onClose), [onClose])

  const layer = useAnimatedStyle(() => ({ opacity: opacity.value }))

  return (
    <WindowLayer>
      <InUse />
      <AnimatedView style={[styles.layer, layer]}>
        <Pressable tabIndex={-1} aria-hidden onPress={close} style={StyleSheet.absoluteFill} />
        <View role="dialog" aria-modal aria-label={current.title} style={[styles.card, { width }]}>
          {current.picture === undefined ? null : <MilestoneBadge width={114} picture={current.picture} />}
          <Text accessibilityRole="header" text={current.title} style={styles.title} />
          <Text text={current.text} style={styles.text} />
          <View style={styles.button}>
            <Button variant="primary" text={current.cta || translate('common.gotIt')} onPress={close} />
          </View>
        </View>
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
