/*
 * Renders a recipe's directions as rich text, with the entries linked in them drawn by the options
 * from drawEntries.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ContentfulRichText, drawEntries } from '@/content'
import type { LinkedText } from '@/model/records'

/** The steps with their pictures, videos and passages that open. */
export function RecipeDirectionsRichText({ directions }: { directions: LinkedText }) {
  // The options are built again only when directions change, not on each render.
  const options = useMemo(() => drawEntries(directions?.links, { pictureFit: 'contain' }), [directions])
  return (
    <View style={styles.directions}>
      <ContentfulRichText value={directions?.json} options={options} />
    </View>
  )
}

const styles = StyleSheet.create({ directions: { paddingTop: 16, paddingBottom: 24 } })
