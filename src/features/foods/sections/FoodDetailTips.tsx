import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ContentfulRichText, drawEntries } from '@/content'
import type { LinkedText } from '@/model/records'
import { NothingYet } from './NothingYet'

/** Advice that editors lay out freely, with pictures and videos. */
export function FoodDetailTips({ tipsContent: { json, links } }: { tipsContent: LinkedText }) {
  const options = useMemo(() => (links?.entries?.block?.length ? drawEntries(links) : undefined), [links])
  return json ? (
    <View style={styles.text}>
      <ContentfulRichText value={json} options={options} />
    </View>
  ) : (
    <NothingYet />
  )
}

const styles = StyleSheet.create({ text: { gap: 12 } })
