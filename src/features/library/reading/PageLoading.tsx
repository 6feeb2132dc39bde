import { StyleSheet, View } from 'react-native'
import { Loading } from '@/ui'

/** In the place of a text that is on its way. */
export const PageLoading = () => (
  <View aria-busy style={styles.room}>
    <Loading size="large" />
  </View>
)

const styles = StyleSheet.create({ room: { paddingVertical: 64, alignItems: 'center' } })
