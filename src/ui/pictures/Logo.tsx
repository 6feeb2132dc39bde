/*
 * Builds one mark from shared path strings in two ways: `Mark` fills them with a single colour,
 * `Logo` paints them in layers, with lighter copies shifted and clipped to leave a darker rim.
 */
import { useId } from 'react'
import Svg, { ClipPath, Defs, G, Path } from 'react-native-svg'
import type { Drawing } from './drawing'

const bowl = 'M-40 2H40C43 2 45 4 45 7C43 30 25 44 0 44C-25 44-43 30-45 7C-45 4-43 2-40 2Z'
/**
 * `Mark` joins this to the bowl's path, where the even-odd rule leaves it as a hole; `Logo` paints
 * it on top.
 */
const smile =
  'M-17.1 21.4C-10.3 31.6 10.3 31.6 17.1 21.4A2.5 2.5 0 0 0 12.9 18.6C7.7 26.4-7.7 26.4-12.9 18.6A2.5 2.5 0 0 0-17.1 21.4Z'
const stem = 'M0 2V-10'
const blade = 'M0 0C-3-17-14-29-34-31C-38-12-25 4 0 0Z'
/**
 * The blade leans left from its root at 0, 0. The negative scale mirrors it, which brings its tip
 * from x -34 to about 36.
 */
const blades = { left: 'translate(0.5 -6) scale(0.94)', right: 'translate(-0.5 -9) scale(-1.08 1.08)' }
const field = '-48 -47 96 96'

/** The product's mark in one colour: a first sprout over a smiling bowl. */
export const Mark: Drawing = ({ color, width = 24, height = 24 }) => (
  <Svg width={width} height={height} viewBox={field} fill={color}>
    <Path d={stem} stroke={color} strokeWidth={5.5} />
    <Path d={blade} transform={blades.left} />
    <Path d={blade} transform={blades.right} />
    <Path d={bowl + smile} fillRule="evenodd" />
  </Svg>
)

/** The mark in its own colours, shaded as the pictures are. */
export const Logo = ({ size = 84 }: { size?: number }) => {
  // Clip paths are found by id, so each logo needs its own for several to share a page.
  const id = useId()
  return (
    <Svg width={size} height={size} viewBox={field}>
      <Defs>
        <ClipPath id={`${id}blade`}>
          <Path d={blade} />
        </ClipPath>
        <ClipPath id={`${id}bowl`}>
          <Path d={bowl} />
        </ClipPath>
      </Defs>
      <Path d={stem} stroke="#658A45" strokeWidth={5.5} />
      {Object.values(blades).map((transform) => (
        <G key={transform} transform={transform}>
          <Path d={blade} fill="#658A45" />
          <G clipPath={`url(#${id}blade)`}>
            <Path d={blade} transform="translate(0 -4.5)" fill="#7FA35B" />
          </G>
        </G>
      ))}
      <Path d={bowl} fill="#833218" />
      <G clipPath={`url(#${id}bowl)`}>
        <Path d={bowl} transform="translate(-7 -5)" fill="#9D3F21" />
      </G>
      <Path d={smile} fill="#FFEED4" />
    </Svg>
  )
}
