/*
 * Shows a speaker's portrait beside a bubble with a heading, whose small tail points at the
 * portrait. When the window is narrow for the chosen font size, a tight set of styles is laid over
 * the ordinary ones.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { DoctorKey } from '@/model/babies'
import { aeroTheme, Image, Text } from '@/ui'

/** The two therapists ask before the experts' sections begin. */
export type Speaker = DoctorKey | 'lumi' | 'brenna'

/**
 * Record over Speaker makes the compiler ask for a portrait as soon as a speaker is added.
 */
const portraits: Record<Speaker, number> = {
  lumi: require('~assets/onboarding-v3/lumi-profile.png'),
  brenna: require('~assets/onboarding-v3/brenna-profile.png'),
  drq: require('~assets/onboarding-v3/dr-q-profile.png'),
  perrin: require('~assets/onboarding-v3/perrin-profile.png'),
  pellam: require('~assets/onboarding-v3/pellam-profile.png'),
}

/** An expert's portrait with what they say. */
export function AeroChatBubble({ doctor, text: words }: { doctor: Speaker; text: string }) {
  const { width, fontScale } = useWindowDimensions()
  // Dividing by the font scale measures the room in ordinary text: 390 points at a scale of 1 stay
  // 390 and keep the large portrait, at 1.3 they count as 300 and the layout turns tight.
  const isTight = width / fontScale < ROOM_FOR_WORDS
  return (
    <View style={[styles.row, isTight && styles.tightRow]}>
      <View style={[styles.frame, isTight && styles.tightFrame]}>
        <Image source={portraits[doctor]} style={styles.portrait} />
      </View>
      <View style={styles.bubble}>
        <View style={[styles.tail, isTight && styles.tightTail]} />
        <Text accessibilityRole="header" text={words} style={styles.text} />
      </View>
    </View>
  )
}

/** In points of ordinary text. Below that the bubble beside a large portrait would break long words. */
const ROOM_FOR_WORDS = 350

const { colors, text } = aeroTheme
const BUBBLE = '#EDF2F7'
/**
 * The tail is a triangle made of borders, 16 high and 12 wide, and `left: -12` puts it just
 * outside the bubble. Its middle lies at 32 + 8 = 40, close to that of the 88-point portrait, and
 * in the tight layout at 16 + 8 = 24, half of 48. A new portrait size needs a new `top`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 22 },
  frame: {
    width: 88,
    height: 88,
    borderWidth: 2,
    borderRadius: 44,
    overflow: 'hidden',
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundTertiary,
  },
  tightRow: { gap: 16 },
  tightFrame: { width: 48, height: 48, borderRadius: 24 },
  portrait: { width: '100%', height: '100%' },
  bubble: { flex: 1, minHeight: 80, justifyContent: 'center', padding: 16, borderRadius: 16, backgroundColor: BUBBLE },
  tail: {
    position: 'absolute',
    top: 32,
    left: -12,
    borderTopWidth: 8,
    borderBottomWidth: 8,
    borderRightWidth: 12,
    borderColor: 'transparent',
    borderRightColor: BUBBLE,
  },
  tightTail: { top: 16 },
  text: { ...text.regular.xl, color: colors.textLighter },
})
