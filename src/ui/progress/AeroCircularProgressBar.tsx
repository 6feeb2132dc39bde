/*
 * Draws two equal circles over each other, the track and then the progress, with a percentage
 * centred on top. The upper circle has a single dash as long as its circumference, which is
 * shifted to hide the part that isn't done. `progress` is used as given, so the caller keeps it in
 * its range.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

const { colors, text } = aeroTheme

interface AeroCircularProgressBarProps {
  /** From 0 to 100. */
  progress: number
  size: number
  strokeWidth: number
  trackColor: string
  progressColor?: string
}

/** A ring that fills clockwise from the top, with the share inside. */
export function AeroCircularProgressBar(props: AeroCircularProgressBarProps) {
  const { progress, size, strokeWidth, trackColor, progressColor = colors.successPrimary } = props
  // Half of a stroke lies outside its path: with size 48 and stroke 4 the radius is 22, and the
  // ring ends at 24, the edge.
  const radius = (size - strokeWidth) / 2
  // For radius 22 this is about 138; at 75 percent the offset is about 35, which leaves 104 drawn.
  // A circle starts at three o'clock, hence the turn by -90 degrees.
  const length = 2 * Math.PI * radius
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' }
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={trackColor} />
        <Circle
          {...ring}
          stroke={progressColor}
          strokeLinecap="round"
          strokeDasharray={length}
          strokeDashoffset={length * (1 - progress / 100)}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      <Text allowFontScaling={false} text={`${Math.round(progress)}%`} style={styles.label} />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  label: { ...text.semibold.sm, color: colors.brandPrimary },
})
