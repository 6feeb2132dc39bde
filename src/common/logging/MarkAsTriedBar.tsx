/*
 * Offers two entry points to logging: a bar with the main button, and a lighter button for the
 * earlier logs. Both only pass the press on to the caller, which decides what opens.
 */
import type { LucideIcon } from 'lucide-react-native'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import { Pressable, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { translate } from '@/i18n'
import { AeroButton, aeroTheme, Standing, Text } from '@/ui'

/** Below the page of a food or a meal: the way to log it. */
export function MarkAsTriedBar({ Icon = CircleCheck, onPress }: { Icon?: LucideIcon; onPress: () => void }) {
  // The height that the system covers at the lower edge, which is 0 on screens without such an
  // area.
  const { bottom } = useSafeAreaInsets()
  // `paddingBottom` comes later in the array and is more specific than the bar's `padding` of 16,
  // so it wins at the bottom: an inset of 34 gives 16 + 34 = 50, and the background reaches down
  // to the edge.
  return (
    <Standing style={[styles.bar, { paddingBottom: 16 + bottom }]}>
      <AeroButton
        leftIcon={<Icon size={20} color="#FFFFFF" />}
        text={translate('tastara.recipeDetailsScreen.markAsTried')}
        onPress={onPress}
      />
    </Standing>
  )
}

/** On the page: the way to what was logged before. */
export const LogsButton = ({ text: label, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.logs, pressed && styles.pressed]}
  >
    <CircleCheck size={20} color={colors.brandPrimary} />
    <Text text={label} style={styles.label} />
  </Pressable>
)

/**
 * LogsButton above reads these at render time, when the module has already been evaluated.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  bar: {
    padding: 16,
    borderTopWidth: 1,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundPrimary,
  },
  logs: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors.borderSecondary,
  },
  pressed: { opacity: 0.7 },
  label: { ...text.semibold.base, color: colors.brandPrimary },
})
