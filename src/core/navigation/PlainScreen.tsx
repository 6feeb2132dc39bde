/*
 * Shows the name of its route and a button back, so one component can serve under many routes.
 */
import { useRoute } from '@react-navigation/native'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { goBack } from './navigate'

/** Holds the place of a screen that is still to come. */
export const PlainScreen = () => {
  // The name comes from the route and not from a prop, which is why the screen needs to be
  // rendered by a navigator.
  const { name } = useRoute()
  return (
    <View style={styles.frame}>
      <Text style={styles.name}>{name}</Text>
      <Pressable accessibilityRole="button" onPress={goBack} style={styles.back}>
        <Text style={styles.label}>←</Text>
      </Pressable>
    </View>
  )
}

/**
 * The least width and height of 44 give the arrow, drawn at 24, a larger area to touch.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: '#FFFFFF' },
  name: { fontFamily: 'SofiaPro-Medium', fontSize: 18, color: '#30384D' },
  back: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 24, color: '#30384D' },
})
