/*
 * Shows a help button and, while an anchor box is held in state, a bubble beside it in a modal
 * overlay. A press measures the button in the window, and the stored box makes the overlay render.
 * The layer then hands back a place and a size, from which the bubble's position and its pointer
 * are worked out.
 */
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark'
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AnchoredLayer, type Box } from '../overlay/AnchoredLayer'
import { fitAcross, standBeside } from '../overlay/beside'
import { Overlay } from '../overlay/Overlay'
import { Pointer } from '../overlay/Pointer'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { typography } from '../tokens/typography'

/**
 * Used for both the style and the fitting, and `starts` depends on it: with "right" the bubble
 * ends at -156 + 200 = 44, just past the 40-point button.
 */
const WIDTH = 200
/** From the button's left edge to the bubble's. */
const starts = { center: -75, left: 6, right: -156 }

interface HelperTooltipProps {
  text: string
  positionY?: 'top' | 'bottom'
  /** "left" lets the bubble reach to the right of the button, "right" to the left. */
  positionX?: keyof typeof starts
  iconColor?: string
}

/** A question mark that opens a short explanation; the next tap anywhere closes it. */
export function HelperTooltip(props: HelperTooltipProps) {
  const { text, positionY = 'top', positionX = 'center', iconColor = 'white' } = props
  const button = useRef<View>(null)
  // Undefined means closed. The overlay, `aria-expanded` and the choice between `open` and `close`
  // all follow from this one value.
  const [anchor, setAnchor] = useState<Box>()
  const close = () => setAnchor(undefined)
  // The box arrives in a callback, so the bubble appears only after measuring. It is taken afresh
  // at each opening and not updated while open.
  const open = () => button.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }))

  return (
    <>
      <Pressable
        ref={button}
        accessibilityRole="button"
        aria-label={translate('spoken.help')}
        aria-expanded={Boolean(anchor)}
        hitSlop={4}
        onPress={anchor ? close : open}
        style={styles.button}
      >
        <CircleQuestionMark size={24} color={iconColor} />
      </Pressable>
      {anchor && (
        <Overlay name="tooltip-fullscreen-overlay" isModal>
          <AnchoredLayer anchor={anchor} onPress={close}>
            {(place, size) => {
              // The pointer's x is counted from this fitted value, so it stays on the button's
              // middle even if the bubble is shifted. For a 40-point button at x 300 and "right",
              // 144 goes in; if it comes back unchanged, the pointer sits at 320 - 144 = 176.
              const left = fitAcross(place.x + starts[positionX], WIDTH, size.width)
              return (
                <View
                  accessibilityRole="alert"
                  aria-live="polite"
                  style={[styles.bubble, { left, ...standBeside(place, size.height, positionY, 8) }]}
                >
                  <Pointer
                    color={styles.bubble.backgroundColor}
                    borderColor={styles.bubble.borderColor}
                    edge={positionY === 'top' ? 'bottom' : 'top'}
                    x={place.x + place.width / 2 - left}
                  />
                  <Text text={text} style={styles.text} />
                </View>
              )
            }}
          </AnchoredLayer>
        </Overlay>
      )}
    </>
  )
}

/**
 * With `pointerEvents: 'none'` a tap on the bubble reaches what lies behind it. The bubble's two
 * colours are also read by the pointer, so both change together.
 */
const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  bubble: {
    position: 'absolute',
    width: WIDTH,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: aeroTheme.colors.borderPrimary,
    backgroundColor: '#F9F9F9',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
    pointerEvents: 'none',
  },
  text: { fontFamily: typography.primary.regular, fontSize: 16, lineHeight: 24, color: '#30384D' },
})
