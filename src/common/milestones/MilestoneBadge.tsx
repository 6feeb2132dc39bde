/*
 * Draws a badge whose parts are all sized from one width, so that it scales as a whole. The frame
 * fills the box, the picture sits in the middle of the upper 82% of it, and a count above 0 adds a
 * bubble near the bottom edge.
 */
import { StyleSheet, View } from 'react-native'
import { getColor, Image, Text, typography } from '@/ui'

const FRAME = require('~assets/badges/frame.png') as number

interface MilestoneBadgeProps {
  width?: number
  picture: number
  /** Shows in a bubble below the picture; 0 shows none. */
  count?: number
}

export const MilestoneBadge = ({ width = 78, picture, count = 0 }: MilestoneBadgeProps) => {
  // At the default width of 78 this is about 17.3, with a line height of about 19.9. The bubble is
  // then about 31 by 22, so the line still fits its height.
  const fontSize = width / 4.5
  return (
    <View style={{ width, aspectRatio: 0.91 }}>
      <Image source={FRAME} resizeMode="contain" style={StyleSheet.absoluteFill} />
      <View style={styles.centre}>
        <Image source={picture} resizeMode="contain" style={{ width: 0.44 * width, height: 0.44 * width }} />
      </View>
      {count > 0 ? (
        <View style={styles.foot}>
          <View style={[styles.bubble, { width: 0.4 * width, height: 0.286 * width, borderRadius: width }]}>
            <Text
              allowFontScaling={false}
              text={String(count)}
              style={[styles.count, { fontSize, lineHeight: 1.15 * fontSize }]}
            />
          </View>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  centre: { height: '82%', alignItems: 'center', justifyContent: 'center' },
  foot: { position: 'absolute', left: 0, right: 0, bottom: '4%', alignItems: 'center' },
  bubble: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFB715' },
  count: { fontFamily: typography.primary.bold, color: getColor('primary') },
})
