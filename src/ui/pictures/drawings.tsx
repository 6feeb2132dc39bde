import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import type { Drawing } from './drawing'

const line = { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const

/** The filter with a dot that says that it is at work. */
export const FilterApplied: Drawing = ({ color, width = 24, height = 24 }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" stroke={color} {...line}>
    <Path d="M3 5h9M3 12h7M14 12h7M14 10v4M3 19h11M18 19h3M18 17v4" />
    <Circle cx={18.5} cy={5} r={3} fill="#F29B32" stroke="none" />
  </Svg>
)

/** A clock: the food is not on the list for later. Bold, for it shows very small. */
export const TryLater: Drawing = ({ color, width = 12, height = 12 }) => (
  <Svg width={width} height={height} viewBox="0 0 12 12" stroke={color} {...line} strokeWidth={1.4}>
    <Circle cx={6} cy={6} r={5.2} />
    <Path d="M6 3.2V6L7.9 7.2" />
  </Svg>
)

/** The same clock filled: the food is on the list for later. */
export const TryLaterAdded: Drawing = ({ color, width = 12, height = 12 }) => (
  <Svg width={width} height={height} viewBox="0 0 12 12">
    <Circle cx={6} cy={6} r={5.9} fill={color} />
    <Path d="M6 3.2V6L7.9 7.2" stroke="#FFFFFF" {...line} strokeWidth={1.4} />
  </Svg>
)

/** The frame of an allergen's badge, 0.91 times as wide as it is high; a status dot sits on its lower tip. */
export const AllergenFrame: Drawing = ({ color = '#E1E1E1', width = 64, height = 70 }) => (
  <Svg width={width} height={height} viewBox="0 0 91 100">
    <Path
      d="M14 4C30 1 61 1 77 4C84 5 88 9 88.5 16C90 32 90 46 87 60C86 67 82 72 76 75L55 86C49 89 42 89 36 86L15 75C9 72 5 67 4 60C1 46 1 32 2.5 16C3 9 7 5 14 4Z"
      fill="#FFFFFF"
      stroke={color}
      strokeWidth={2}
    />
  </Svg>
)

/** Half a disc within a ring: an introduction under way. */
export const InProgress: Drawing = ({ color, width = 12, height = 12 }) => (
  <Svg width={width} height={height} viewBox="0 0 12 12">
    <Circle cx={6} cy={6} r={5} stroke={color} {...line} strokeWidth={1.4} />
    <Path d="M6 3A3 3 0 0 1 6 9Z" fill={color} />
  </Svg>
)

/** An empty ring of dashes: nothing has begun. */
export const NotStarted: Drawing = ({ color, width = 12, height = 12 }) => (
  <Svg width={width} height={height} viewBox="0 0 12 12">
    <Circle cx={6} cy={6} r={5} stroke={color} {...line} strokeWidth={1.4} strokeDasharray="1.7 3.536" />
  </Svg>
)

/** A present in its own colours, for sharing the app. */
export const Present = ({ size = 20 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path
      d="M12 7.500C7 7.5 5 6 5.5 4C6 2 9.5 1.5 12 7.500C14.5 1.5 18 2 18.5 4C19 6 17 7.5 12 7.500Z"
      stroke="#9D3F21"
      {...line}
    />
    <Path d="M4 12H20V19.500C20 20.9 18.9 22 17.5 22H6.500C5.1 22 4 20.9 4 19.500Z" fill="#FFB715" />
    <Path d="M17 12H20V19.500C20 20.9 18.9 22 17.5 22H14C16 21 17 19 17 17Z" fill="#F09E0A" />
    <Path
      d="M3.5 7.500H20.500C21.3 7.5 22 8.2 22 9V11C22 11.8 21.3 12.5 20.5 12.500H3.500C2.7 12.5 2 11.8 2 11V9C2 8.2 2.7 7.5 3.5 7.500Z"
      fill="#FFD067"
    />
    <Path d="M10.3 7.500H13.700V22H10.300Z" fill="#9D3F21" />
  </Svg>
)

/** A rule across the page with a sprig in its middle. */
export const Divider = ({ color = '#E1E1E1' }: { color?: string }) => (
  <View aria-hidden style={styles.divider}>
    <View style={[styles.rule, { backgroundColor: color }]} />
    <Svg width={44} height={20} viewBox="0 0 44 20">
      <Path d="M22 19C21 14 21 9 22 2C23 9 23 14 22 19Z" fill="#658A45" />
      <Path d="M22 12C17 13 12 10 9 4C16 3 21 6 22 12Z" fill="#7FA35B" />
      <Path d="M22 12C27 13 32 10 35 4C28 3 23 6 22 12Z" fill="#658A45" />
    </Svg>
    <View style={[styles.rule, { backgroundColor: color }]} />
  </View>
)

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rule: { flex: 1, height: 1 },
})
