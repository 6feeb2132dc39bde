/*
 * Stacks a small caption above whatever it is given, as the gallery's pages need for each item.
 * The bottom margin keeps successive samples apart.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/text'
import { aeroTheme, typography } from '@/ui/tokens'

/** One member of the kit with its name above it. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <Text style={styles.name}>{name}</Text>
    <View style={styles.content}>{children}</View>
  </View>
)

/**
 * `content` repeats the gap because the outer one only separates the name from the content box,
 * not the children within.
 */
const styles = StyleSheet.create({
  sample: { gap: 12, marginBottom: 32 },
  name: {
    fontFamily: typography.primary.semibold,
    fontSize: 12,
    lineHeight: 16,
    color: aeroTheme.colors.textLighter,
  },
  content: { gap: 12 },
})
