/*
 * Shows a waiting text together with a food drawing that changes as useTurns counts on. The text
 * is a polite live region, so a screen reader can announce a new text without interrupting what it
 * is reading.
 */
import { StyleSheet } from 'react-native'
import { allergenDrawings } from '@/common/path'
import { aeroTheme, CentredPage, foodDrawings, Text, useTurns } from '@/ui'

const { carrot, tomato, banana, strawberry } = foodDrawings
const ICONS = [carrot, tomato, allergenDrawings.egg, banana, strawberry]
const TURN = 120

/** Fills the screen while the service works on something that takes a while. */
export const WaitingView = ({ text, isLarge = false }: { text: string; isLarge?: boolean }) => {
  const turns = useTurns(TURN)
  // The remainder starts the drawings over after the last one: turn 7 gives 7 % 5 = 2, the egg.
  return (
    <CentredPage Drawing={ICONS[turns % ICONS.length] ?? carrot} style={styles.page}>
      <Text accessibilityRole="alert" aria-live="polite" text={text} style={[styles.text, isLarge && styles.large]} />
    </CentredPage>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 20 },
  text: { ...text.semibold.lg, color: colors.brandPrimary, textAlign: 'center' },
  large: text.semibold['2xl'],
})
