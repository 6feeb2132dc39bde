/*
 * Draws a recipe's directions as rich text under a heading. The text's links are turned into
 * drawing options first, and the renderer gets these next to the text itself.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ContentfulRichTextV3, drawEntries } from '@/content'
import type { LinkedText } from '@/model/records'
import { aeroTheme, Text } from '@/ui'

/** The steps with their pictures, videos and passages that open. */
export function RecipeDirectionsRichTextV3({ directions }: { directions: LinkedText }) {
  // Built anew only when the directions change, not on each draw.
  const options = useMemo(() => drawEntries(directions?.links), [directions])
  return (
    <View style={styles.directions}>
      <Text tx="common.directions" accessibilityRole="header" style={styles.heading} />
      <ContentfulRichTextV3 value={directions?.json} options={options} />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  directions: { gap: 16 },
  heading: { ...text.semibold.xl, color: colors.brandPrimary },
})
