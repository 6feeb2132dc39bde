import Svg, { Circle, Path } from 'react-native-svg'

/** The magnifier with its lens filled. */
export const OpenSearch = ({
  color,
  size = 24,
  strokeWidth = 2,
}: {
  color?: string
  size?: number
  strokeWidth?: number
}) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={strokeWidth}
    strokeLinecap="round"
  >
    <Path d="m21 21-4.34-4.34" />
    <Circle cx={11} cy={11} r={8} fill={color} />
    <Path d="M7 11a4 4 0 0 1 4-4" stroke="#FFFFFF" />
  </Svg>
)
