/*
 * Draws a centred, underlined link from a translation key and leaves the press to the caller. It
 * can be hit up to 8 points outside its padding, and it dims to 0.7 while pressed.
 */
import { Pressable, StyleSheet } from 'react-native'
import type { TranslationKey } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

/** Leads to more than a page shows. */
export const MoreLink = ({ tx, onPress }: { tx: TranslationKey; onPress: () => void }) => (
  <Pressable
    accessibilityRole="link"
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Text tx={tx} style={styles.text} />
  </Pressable>
)

const styles = StyleSheet.create({
  link: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  pressed: { opacity: 0.7 },
  text: { ...aeroTheme.text.semibold.base, textDecorationLine: 'underline', color: aeroTheme.colors.brandPrimary },
})
