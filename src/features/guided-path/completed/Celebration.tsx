import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { automaticOffer } from '@/common/migration/automaticOffer'
import { aeroTheme, Confetti, Screen, Standing, Text } from '@/ui'

/** On a lower screen all draws together, so that the last button is in sight. */
const LOW = 740

interface CelebrationProps {
  /** What was achieved, or who has achieved it. */
  picture: ReactNode
  title: string
  description: string
  /** Takes the place of all praise. */
  setback?: string
  /** In place of the confetti that falls. */
  background?: ReactNode
  children?: ReactNode
  /** What comes next. */
  outlook?: ReactNode
  actions: ReactNode
}

/** The page on which a stage of the path ends. */
export function Celebration(props: CelebrationProps) {
  const { picture, title, description, setback, background = <Confetti />, children, outlook, actions } = props
  const isLow = useSafeAreaFrame().height < LOW
  // Nothing else asks for attention meanwhile.
  useEffect(() => automaticOffer.hold(), [])
  return (
    <Screen variant="scroll" safeAreaEdges={['top', 'bottom']} contentContainerStyle={[styles.page, isLow && low.page]}>
      {!setback && background}
      <View style={[styles.middle, isLow && low.middle]}>
        <View style={[styles.picture, isLow && low.picture]}>{picture}</View>
        <Text
          accessibilityRole="header"
          aria-live="polite"
          text={setback ?? title}
          style={[styles.title, isLow && low.title]}
        />
        {!setback && <Text text={description} style={[styles.description, isLow && low.description]} />}
        {children}
      </View>
      <Standing>
        {outlook}
        <View style={styles.actions}>{actions}</View>
      </Standing>
    </Screen>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 40 },
  // Above the picture there is room for a hat.
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 44, paddingBottom: 24 },
  picture: { marginBottom: 24 },
  actions: { gap: 8 },
  title: {
    ...text.bold['4xl'],
    lineHeight: 38,
    letterSpacing: -0.408,
    marginBottom: 16,
    textAlign: 'center',
    color: colors.brandPrimary,
  },
  description: {
    ...text.regular.lg,
    lineHeight: 25,
    maxWidth: 390,
    marginTop: 8,
    marginBottom: 24,
    textAlign: 'center',
    color: colors.textLighter,
  },
})

const low = StyleSheet.create({
  page: { paddingBottom: 12 },
  middle: { paddingTop: 36, paddingBottom: 12 },
  picture: { marginTop: -12, marginBottom: 0, transform: [{ scale: 0.8 }] },
  title: { ...text.bold['3xl'], lineHeight: 34, marginBottom: 4 },
  description: { ...text.regular.base, marginTop: 0, marginBottom: 12 },
})
