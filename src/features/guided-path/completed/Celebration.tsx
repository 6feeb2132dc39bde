import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { automaticOffer } from '@/common/migration/automaticOffer'
import { aeroTheme, Confetti, Screen, Standing, Text } from '@/ui'

interface CelebrationProps {
  /** What was achieved, or who has achieved it. */
  picture: ReactNode
  title: string
  description: string
  /** In place of the confetti that falls. */
  background?: ReactNode
  children?: ReactNode
  /** What comes next. */
  outlook?: ReactNode
  actions: ReactNode
}

/** The page on which a stage of the path ends. */
export function Celebration(props: CelebrationProps) {
  const { picture, title, description, background = <Confetti />, children, outlook, actions } = props
  // Nothing else asks for attention meanwhile.
  useEffect(() => automaticOffer.hold(), [])
  return (
    <Screen variant="scroll" safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.page}>
      {background}
      <View style={styles.middle}>
        <View style={styles.picture}>{picture}</View>
        <Text accessibilityRole="header" text={title} style={styles.title} />
        <Text text={description} style={styles.description} />
        {children}
      </View>
      {outlook}
      <Standing style={styles.actions}>{actions}</Standing>
    </Screen>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 40 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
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
