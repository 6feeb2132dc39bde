/*
 * Draws a short text in a pill.
 */
import { StyleSheet, View } from 'react-native'
import { colors, Text, typography } from '@/ui'

/** One fact about a recipe. */
export const RecipeTileBadge = ({ attribute }: { attribute: string }) => (
  <View style={styles.pill}>
    <Text text={attribute} style={styles.text} />
  </View>
)

/**
 * At normal text size a line makes the pill 15 + 2 × 6 = 27 high, so a radius of 36 rounds its
 * ends fully.
 */
const styles = StyleSheet.create({
  pill: { borderRadius: 36, paddingHorizontal: 9, paddingVertical: 6, backgroundColor: colors.palette.neutral500 },
  text: {
    fontFamily: typography.primary.bold,
    fontSize: 12,
    lineHeight: 15,
    textAlign: 'center',
    color: colors.palette.primary100,
  },
})
