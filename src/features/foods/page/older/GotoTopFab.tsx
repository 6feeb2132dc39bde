/*
 * Draws a round-cornered arrow button that floats over its parent's content. It knows nothing of
 * scrolling: the parent decides when to mount it and where `onPress` leads.
 */
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { colors, Icon, radii, Standing } from '@/ui'

/** Floats over a long page and leads back up. */
export const GotoTopFab = ({ onPress }: { onPress: () => void }) => (
  <Standing style={styles.place}>
    <Pressable
      accessibilityRole="button"
      aria-label={translate('spoken.up')}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon icon="arrowUp" size={24} color={colors.palette.white} />
    </Pressable>
  </Standing>
)

/**
 * With `bottom` at 70 and a height of 50, the button covers the strip from 70 to 120 above the
 * lower edge of its container.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: 25, bottom: 70 },
  button: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: radii.lg,
    borderColor: colors.palette.white,
    backgroundColor: colors.palette.primary100,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  pressed: { opacity: 0.8 },
})
