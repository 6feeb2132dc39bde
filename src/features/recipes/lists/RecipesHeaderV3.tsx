/*
 * A button with a plus sign and a label that starts a new list. It holds no state and writes
 * nothing itself: the press goes straight to the caller's onPress.
 */
import Plus from 'lucide-react-native/icons/plus'
import { Pressable, StyleSheet } from 'react-native'
import { aeroTheme, Text } from '@/ui'

const { colors, text } = aeroTheme

/** Makes a list, above those that there are. */
export const RecipesHeaderV3 = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Plus size={22} strokeWidth={2} color={colors.brandPrimary} />
    <Text tx="tastara.recipesTab.listsTab.cta" style={styles.label} />
  </Pressable>
)

/**
 * The row is only as wide as its content, so the empty space beside it doesn't react to a touch.
 * Its minimum height of 44 keeps it easy to hit.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-start',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 12,
    marginHorizontal: 16,
  },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.base, color: colors.brandPrimary },
})
