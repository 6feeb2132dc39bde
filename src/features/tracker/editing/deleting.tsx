/*
 * Holds the two pieces that the editing sheets share for deletions: an icon to head a question,
 * and a button that starts a deletion and shows its progress.
 */
import Trash from 'lucide-react-native/icons/trash-2'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { aeroTheme, Text } from '@/ui'

const { colors, text: type } = aeroTheme

/** Above the question whether something is to go. */
export const DeletionIcon = () => (
  <View style={styles.circle}>
    <Trash size={22} color={colors.brandPrimary} />
  </View>
)

interface DeleteButtonProps {
  text: string
  /**
   * Swaps the icon for a spinner; the label stays.
   */
  isDeleting: boolean
  /**
   * Separate from `isDeleting`, since the button is also locked while a save runs, and then it
   * shows no spinner.
   */
  disabled: boolean
  onPress: () => void
}

/** Below the button that saves. */
export const DeleteButton = ({ text, isDeleting, disabled, onPress }: DeleteButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isDeleting}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.delete, disabled && styles.disabled, pressed && styles.pressed]}
  >
    {isDeleting ? <ActivityIndicator color={colors.errorPrimary} /> : <Trash size={18} color={colors.errorPrimary} />}
    <Text text={text} style={styles.deleteText} />
  </Pressable>
)

/**
 * The radius of 19 is half of 38, which makes the square a circle.
 */
const styles = StyleSheet.create({
  circle: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.errorTertiary,
  },
  delete: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  disabled: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
  deleteText: { ...type.semibold.base, color: colors.errorPrimary },
})
