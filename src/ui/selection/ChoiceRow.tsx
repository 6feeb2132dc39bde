/*
 * Draws the pressable row that the radio and checkbox groups share. `role` picks the mark and is
 * also what a screen reader is told, while `isChosen` sets the mark, the row's colours and
 * `aria-checked`. The row keeps no state: a press only calls `onPress`, and its owner decides what
 * follows.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

const { colors, text } = aeroTheme

export interface Choice<Value extends string | number> {
  value: Value
  label: string
}

interface ChoiceRowProps {
  role: 'radio' | 'checkbox'
  label: string
  isChosen: boolean
  onPress: () => void
}

/**
 * The dot is the hole in a thick border: 18 wide less 6 on both sides leaves 6, against 14 with
 * the usual border of 2.
 */
const RadioMark = ({ isChosen }: { isChosen: boolean }) => (
  <View style={[styles.mark, styles.ring, isChosen && styles.chosenRing]} />
)

/**
 * The border of 2 leaves 14 inside, so the centre of 8 has 3 around it.
 */
const CheckMark = ({ isChosen }: { isChosen: boolean }) => (
  <View style={[styles.mark, styles.box, isChosen && styles.chosenBox]}>
    {isChosen && <View style={styles.boxCentre} />}
  </View>
)

/** A row of a radio or checkbox group. */
export function ChoiceRow({ role, label, isChosen, onPress }: ChoiceRowProps) {
  const Mark = role === 'radio' ? RadioMark : CheckMark
  return (
    <Pressable
      accessibilityRole={role}
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => [styles.row, isChosen && styles.chosenRow, pressed && styles.pressed]}
    >
      <Mark isChosen={isChosen} />
      <Text text={label} style={styles.label} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundTertiary,
  },
  chosenRow: { borderColor: colors.brandAccentGold, backgroundColor: '#FFB7151A' },
  pressed: { opacity: 0.8 },
  label: { ...text.regular.base, flex: 1, color: colors.textDarker },
  mark: { width: 18, height: 18, borderWidth: 2, borderColor: colors.brandPrimary },
  ring: { borderRadius: 9 },
  chosenRing: { borderWidth: 6 },
  box: { borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  chosenBox: { backgroundColor: colors.brandPrimary },
  boxCentre: { width: 8, height: 8, borderRadius: 1, backgroundColor: '#FFFFFF' },
})
