/*
 * Draws the rich text of the tips, or a notice when there is none. Embedded blocks are found
 * through the links that come with the text, so special drawing is set up only when there are such
 * entries.
 */
import { BLOCKS } from '@contentful/rich-text-types'
import { type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ContentfulRichText, drawEntries } from '@/content'
import type { LinkedText } from '@/model/records'
import { Text } from '@/ui'
import { NothingYet } from './NothingYet'

const drawTips = (links: LinkedText['links']) => ({
  renderNode: {
    ...drawEntries(links).renderNode,
    // Has to follow the spread, or a paragraph drawing among the entries' own would win over this
    // one.
    [BLOCKS.PARAGRAPH]: (_: unknown, children: ReactNode) => <Text>{children}</Text>,
  },
})

/** Advice that editors lay out freely, with pictures and videos. */
export function FoodDetailTips({ tipsContent: { json, links } }: { tipsContent: LinkedText }) {
  // Kept until the links change, so the renderer gets the same options each time.
  const options = useMemo(() => (links?.entries?.block?.length ? drawTips(links) : undefined), [links])
  return json ? (
    <View style={styles.text}>
      <ContentfulRichText value={json} options={options} />
    </View>
  ) : (
    <NothingYet />
  )
}

const styles = StyleSheet.create({ text: { gap: 12 } })
