import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { allergenDrawings } from '@/common/path'
import { aeroTheme, foodDrawings, Text } from '@/ui'

const { carrot, tomato, banana, strawberry } = foodDrawings
const ICONS = [carrot, tomato, allergenDrawings.egg, banana, strawberry]
const TURN = 120

/** Fills the screen while the service works on something that takes a while. */
export const WaitingView = ({ text, isLarge = false }: { text: string; isLarge?: boolean }) => {
  const [index, setIndex] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setIndex((shown) => (shown + 1) % ICONS.length), TURN)
    return () => clearInterval(timer)
  }, [])
  const Icon = ICONS[index] ?? carrot
  return (
    <View style={styles.screen}>
      <View aria-hidden style={styles.circle}>
        <Icon width={32} height={32} color={colors.brandPrimary} />
      </View>
      <Text accessibilityRole="alert" aria-live="polite" text={text} style={[styles.text, isLarge && styles.large]} />
    </View>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 32,
    backgroundColor: colors.backgroundPrimary,
  },
  circle: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
  },
  text: { ...text.semibold.lg, color: colors.brandPrimary, textAlign: 'center' },
  large: text.semibold['2xl'],
})
