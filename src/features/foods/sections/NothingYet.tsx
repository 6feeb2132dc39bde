import { StyleSheet, View } from 'react-native'
import { Text, tw } from '@/ui'

/** In the place of a section that editors haven't written. */
export const NothingYet = () => (
  <View style={styles.empty}>
    <Text tx="tipsEmptyState.title" style={tw('font-sofia-bold text-lg text-center text-primary')} />
    <Text tx="tipsEmptyState.subtitle" style={tw('font-sofia text-center text-gray-300')} />
  </View>
)

const styles = StyleSheet.create({ empty: { gap: 8, paddingVertical: 48 } })
