/*
 * Maps each avatar icon's name to a component that draws it. Two come ready-made from the Lucide
 * set; the other three are path strings drawn by one shared component. That component uses the
 * same 24-unit box and rounded stroke of 2 as Lucide does, so callers can size and colour all of
 * them alike.
 */
import Banana from 'lucide-react-native/icons/banana'
import Carrot from 'lucide-react-native/icons/carrot'
import type { ComponentProps } from 'react'
import Svg, { Path } from 'react-native-svg'
import type { Drawing } from '@/ui'
import type { AvatarIcon } from './avatars'

/**
 * The view box stays 24 by 24 whatever the width and height, so the stroke scales with the
 * drawing: at a size of 48 it is 4 wide.
 */
const LineDrawing = ({ lines, color, width = 24, height = 24 }: ComponentProps<Drawing> & { lines: string }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path d={lines} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" fill="none" />
  </Svg>
)

const tomato =
  'M12 7.500C7.500 5.500 3 8 3 13s4 8 9 8 9-3 9-8-4.500-7.500-9-5.500Z' +
  'M12 7.500V3M12 7.500c-1.200-1.800-3-2.300-5-1.700M12 7.500c1.200-1.800 3-2.300 5-1.700M12 7.500 9.500 10.500M12 7.500l2.500 3'
const beet =
  'M12 10c4.200 0 7 1.800 7 4.800 0 3.400-4 4.400-5.700 5.200-.7.400-1 1-1.300 2.500-.3-1.500-.6-2.100-1.300-2.500C9 19.200 5 18.200 5 14.800 5 11.800 7.800 10 12 10Z' +
  'M12 10V3.500M12 10C11.500 6.500 9.500 4.800 6 4.500 6 7.800 8.500 9.800 12 10ZM12 10c.5-3.500 2.500-5.200 6-5.500 0 3.300-2.500 5.300-6 5.500Z'
const strawberry =
  'M12 7.500c5-1.500 8.500.3 8.500 3.700 0 4.300-5 10.300-8.500 10.300S3.500 15.500 3.500 11.200c0-3.400 3.500-5.200 8.500-3.700Z' +
  'M12 7.500V3M12 7.500C10.800 5 8.800 4 6.500 4.500M12 7.500c1.200-2.500 3.200-3.500 5.500-3M8.500 12v.1M12 15v.1M15.500 12v.1M9.500 17.500v.1M14.500 17.500v.1'

/**
 * The `Record` type makes a new icon name a type error until it has a drawing here. `lines`
 * follows the spread, so the caller's props can't replace the path.
 */
export const AVATAR_COMPONENTS: Record<AvatarIcon, Drawing> = {
  'icon-tomato': (props) => <LineDrawing {...props} lines={tomato} />,
  'icon-beet': (props) => <LineDrawing {...props} lines={beet} />,
  'icon-carrot': Carrot,
  'icon-strawberry': (props) => <LineDrawing {...props} lines={strawberry} />,
  'icon-banana': Banana,
}
