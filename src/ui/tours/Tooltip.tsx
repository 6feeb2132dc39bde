import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react'
import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '@/i18n'
import { AnchoredLayer, type Box } from '../overlay/AnchoredLayer'
import { fitAcross, standBeside } from '../overlay/beside'
import { Overlay } from '../overlay/Overlay'
import { Pointer } from '../overlay/Pointer'
import { getColor } from '../styling/tw'
import { growth } from '../text/growth'

interface TooltipProps {
  /** The control that the step points at. */
  children: ReactNode
  isVisible: boolean
  /** What may cut the control off: the light falls on the part that is in sight. */
  within?: RefObject<View | null>
  placement?: 'top' | 'bottom'
  content: ReactNode
  contentStyle?: StyleProp<ViewStyle>
  /** Style of the control's place, for a control that fills or floats. */
  style?: StyleProp<ViewStyle>
  /** A press outside the bubble. */
  onClose?: () => void
}

const boxOf = (view: View): Promise<Box> =>
  new Promise((resolve) => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })))

const shared = (one: Box, other: Box): Box => {
  const x = Math.max(one.x, other.x)
  const y = Math.max(one.y, other.y)
  return {
    x,
    y,
    width: Math.min(one.x + one.width, other.x + other.width) - x,
    height: Math.min(one.y + one.height, other.y + other.height) - y,
  }
}

const RIM = 4
const WIDTH = 320
/** What a bubble takes of a small phone, with ordinary text. */
const HEIGHT = 180

/** One step of a tour: the screen is dimmed around the control, which takes no touches, and a bubble stands beside it. */
export function Tooltip({ children, isVisible, within, style, ...step }: TooltipProps) {
  const target = useRef<View>(null)
  const [anchor, setAnchor] = useState<Box>()

  useEffect(() => {
    if (!isVisible) return
    let isCurrent = true
    let last = ''
    const measure = async () => {
      if (!target.current) return
      const [whole, frame] = await Promise.all([boxOf(target.current), within?.current && boxOf(within.current)])
      const box = frame ? shared(whole, frame) : whole
      // What lies behind a bar is pointed at once the parent has scrolled there.
      if (box.height < whole.height / 2) return setAnchor(undefined)
      const place = JSON.stringify(box)
      // While the page still moves, the bubble's buttons would slip away from under a finger.
      if (isCurrent && place === last) setAnchor((now) => (JSON.stringify(now) === place ? now : box))
      last = place
    }
    void measure()
    // What still loads around the control moves it without telling it.
    const timer = setInterval(measure, 250)
    return () => {
      isCurrent = false
      clearInterval(timer)
      setAnchor(undefined)
    }
  }, [isVisible, within])

  return (
    <>
      <View ref={target} collapsable={false} style={style}>
        {children}
      </View>
      {isVisible && anchor && (
        <Overlay name="walkthrough" isModal>
          <Step {...step} anchor={anchor} />
        </Overlay>
      )}
    </>
  )
}

type StepProps = Omit<TooltipProps, 'children' | 'isVisible' | 'style'> & { anchor: Box }

const Step = ({ anchor, placement = 'bottom', content, contentStyle, onClose = () => {} }: StepProps) => (
  <AnchoredLayer anchor={anchor} onPress={onClose}>
    {(place, size) => {
      const width = Math.min(WIDTH, size.width - 32)
      const middle = place.x + place.width / 2
      const left = fitAcross(middle - width / 2, width, size.width)
      const far = size.width + size.height
      const isCutAbove = place.y < HEIGHT * Math.min(PixelRatio.getFontScale(), growth.label)
      const below = size.height - place.y - place.height
      const side = isCutAbove && below > place.y ? 'bottom' : placement
      const hole = {
        left: place.x - RIM - far,
        top: place.y - RIM - far,
        width: place.width + 2 * (RIM + far),
        height: place.height + 2 * (RIM + far),
        borderWidth: far,
        borderRadius: far + 12,
      }
      return (
        <>
          <View style={[styles.dim, hole]} />
          <View
            role="dialog"
            aria-label={translate('spoken.tour')}
            aria-modal
            accessibilityViewIsModal
            style={[styles.bubble, contentStyle, { left, width }, standBeside(place, size.height, side, RIM + 12)]}
          >
            <Pointer color={getColor('primary')} edge={side === 'top' ? 'bottom' : 'top'} x={middle - left} />
            {content}
          </View>
        </>
      )
    }}
  </AnchoredLayer>
)

const styles = StyleSheet.create({
  dim: { position: 'absolute', borderColor: 'rgba(29, 32, 45, 0.5)', pointerEvents: 'none' },
  bubble: { position: 'absolute', padding: 16, borderRadius: 16, backgroundColor: getColor('primary') },
})
