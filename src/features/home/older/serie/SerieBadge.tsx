/*
 * Draws a small pill with a carrot and a title in capitals. The caller passes words that are
 * already translated, and `alignSelf` keeps the pill as wide as its content where a column would
 * stretch it.
 */
import { StyleSheet, View } from 'react-native'
import { aeroTheme, foodDrawings, Text } from '@/ui'

/** Marks what belongs to the series of an allergen. */
export const SerieBadge = ({ title }: { title: string }) => (
  <View style={styles.pill}>
    <foodDrawings.carrot width={14} height={14} color={colors.brandPrimary} />
    <Text text={title} style={styles.text} />
  </View>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 999,
    backgroundColor: colors.warningSecondary,
  },
  text: { ...text.semibold.xs, textTransform: 'uppercase', color: colors.brandPrimary },
})
