import { StyleSheet, View } from 'react-native'
import { Shade } from '../pictures/Shade'

/** Above what stands still at the end of a sheet: a text that goes on below it fades, so that a parent sees that there is more. */
export const MoreBelow = () => (
  <View style={styles.edge}>
    <Shade from="bottom" ink="light" strength={1} />
  </View>
)

const styles = StyleSheet.create({
  edge: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: 32, pointerEvents: 'none' },
})
