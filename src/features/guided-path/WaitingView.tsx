import Apple from 'lucide-react-native/icons/apple'
import Banana from 'lucide-react-native/icons/banana'
import Carrot from 'lucide-react-native/icons/carrot'
import Cherry from 'lucide-react-native/icons/cherry'
import Egg from 'lucide-react-native/icons/egg'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Text } from '@/ui'

const ICONS = [Carrot, Apple, Egg, Banana, Cherry]
const TURN = 120

/** Fills the screen while the service works on something that takes a while. */
export const WaitingView = ({ text }: { text: string }) => {
  const [index, setIndex] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setIndex((shown) => (shown + 1) % ICONS.length), TURN)
    return () => clearInterval(timer)
  }, [])
  const Icon = ICONS[index] ?? Carrot
  return (
    <View style={styles.screen}>
      <View aria-hidden style={styles.circle}>
        <Icon size={32} color={colors.brandPrimary} />
      </View>
      <Text accessibilityRole="alert" aria-live="polite" text={text} style={styles.text} />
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
})
