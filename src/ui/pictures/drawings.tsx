import Svg, { Circle, Path } from 'react-native-svg'
import type { Drawing } from './drawing'

const line = { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const

/** The product's mark: a bowl with a first sprout. */
export const Mark: Drawing = ({ color, width = 24, height = 24 }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path d="M3 12.500h18c0 5.200-3.700 9-9 9s-9-3.800-9-9Z" fill={color} />
    <Path
      d="M11.400 11.200c0-1.200 0-2.200-.1-3C8 8.400 5.600 6.400 5.400 3.300 8.700 3.100 11 4.800 11.900 7.600c.8-1.800 2.600-2.900 5.100-2.800.1 2.600-1.700 4.300-4.500 4.500v1.900Z"
      fill={color}
    />
  </Svg>
)

export const Beet: Drawing = ({ color, width = 24, height = 24 }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" stroke={color} {...line}>
    <Path d="M12 9.500c4 0 6.500 2 6.500 5 0 3.300-3.700 4.700-5.200 5.500-.8.500-1 1.200-1.300 2.500-.3-1.300-.5-2-1.300-2.500-1.500-.8-5.200-2.200-5.200-5.500 0-3 2.500-5 6.500-5Z" />
    <Path d="M12 9.500V4.800M12 9c-.6-2.500-2-3.900-4.800-4.200C7 7 8.500 8.700 10.500 9M12 9c.6-2.500 2-3.900 4.800-4.200.2 2.200-1.300 3.900-3.300 4.200M12 4.800c-.9-1-.9-2.200 0-3.300.9 1.100.9 2.300 0 3.300" />
  </Svg>
)

/** The filter with a dot that says that it is at work. */
export const FilterApplied: Drawing = ({ color, width = 24, height = 24 }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" stroke={color} {...line}>
    <Path d="M3 5h9M3 12h7M14 12h7M14 10v4M3 19h11M18 19h3M18 17v4" />
    <Circle cx={18.5} cy={5} r={3} fill="#F29B32" stroke="none" />
  </Svg>
)
