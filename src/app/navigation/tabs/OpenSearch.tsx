/*
 * Draws the icon in a box of 24 units that is scaled to the wanted size, lines included: at size
 * 48 a stroke of 2 comes out 4 wide.
 */
import Svg, { Circle, Path } from 'react-native-svg'

type Props = { color?: string; size?: number; strokeWidth?: number }

/** The magnifier with a lens that has caught something. */
export const OpenSearch = ({ color, size = 24, strokeWidth = 2 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" stroke={color} strokeLinecap="round">
    <Path d="m21 21-4.34-4.34" strokeWidth={strokeWidth} />
    <Circle cx={11} cy={11} r={8} strokeWidth={strokeWidth} fill={color} fillOpacity={0.12} />
    <Path d="M7.5 11A3.5 3.5 0 0 1 11 7.5" strokeWidth={strokeWidth - 0.6} />
  </Svg>
)
