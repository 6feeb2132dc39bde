/*
 * Draws a strip 28 points high whose white grows from clear at the top to half opaque at the
 * bottom. It is placed absolutely along the bottom of its parent and has to come after the picture
 * to cover it.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg'

/** Lets the lower edge of a picture melt into the white page. */
export const Fade = () => (
  <View aria-hidden style={styles.strip}>
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id="fade" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0" />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity="0.5" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#fade)" />
    </Svg>
  </View>
)

const styles = StyleSheet.create({ strip: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 28 } })
