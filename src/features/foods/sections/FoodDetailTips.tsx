import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ContentfulRichText, drawEntries, type LinkedText } from '@/content'
import { Text, tw } from '@/ui'

/** Advice that editors lay out freely, with pictures and videos. */
export function FoodDetailTips({ tipsContent: { json, links } }: { tipsContent: LinkedText }) {
  const options = useMemo(() => (links?.entries?.block?.length ? drawEntries(links) : undefined), [links])
  return json ? (
    <View style={styles.text}>
      <ContentfulRichText value={json} options={options} />
    </View>
  ) : (
    <EmptyStateComponent />
  )
}

const EmptyStateComponent = () => (
  <View style={styles.empty}>
    <Text tx="tipsEmptyState.title" style={tw('font-sofia-bold text-lg text-center text-primary')} />
    <Text tx="tipsEmptyState.subtitle" style={tw('font-sofia text-center text-gray-300')} />
  </View>
)

const styles = StyleSheet.create({ text: { gap: 12 }, empty: { gap: 8, paddingVertical: 48 } })
