import { StyleSheet, View } from 'react-native'
import { aeroTheme } from '../tokens/aero'

export const GRIP_HEIGHT = 24

/** The bar at the top of a sheet that shows that it can be pulled. */
export const SheetGrip = () => (
  <View style={styles.area}>
    <View style={styles.bar} />
  </View>
)

const styles = StyleSheet.create({
  area: { height: GRIP_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 36, height: 4, borderRadius: 2, backgroundColor: aeroTheme.colors.borderPrimary },
})
