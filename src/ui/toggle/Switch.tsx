/*
 * Draws a switch in layers: the track, the Fill that fades in when it is on, the optional mark,
 * and the knob on top. The knob's place is worked out from the caller's styles before drawing,
 * then reached by a sliding transform. Fill and knob both take 300 ms with the same easing, so
 * colour and movement end together.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AnimatedView, transition } from '@/platform/motion'
import type { ControlProps } from './controlProps'
import { Fill } from './Fill'
import { knobColor, trackColors } from './look'
import { SwitchAccessibilityLabel } from './SwitchAccessibilityLabel'

const INSET = 4
const KNOB = 24

/**
 * Takes the first number that isn't 0, so 0 and texts such as '10%' are passed over: numberOr(4,
 * 0, 6) gives 6 and numberOr(4, undefined, 0) gives 4.
 */
const numberOr = (fallback: number, ...values: unknown[]) =>
  values.find((value): value is number => typeof value === 'number' && value !== 0) ?? fallback

/** The knob's size, and its distance from the track's start when off and when on. */
function measure(inner: StyleProp<ViewStyle>, detail: StyleProp<ImageStyle>) {
  const { paddingStart, paddingLeft, paddingEnd, paddingRight } = StyleSheet.flatten(inner) ?? {}
  const knob = StyleSheet.flatten(detail) ?? {}
  const width = typeof knob.width === 'number' ? knob.width : KNOB
  const height = typeof knob.height === 'number' ? knob.height : KNOB
  // With the defaults the knob starts at 4 when off and at 24 + 4 = 28 when on, where it ends at
  // 52 and leaves 4 of the track's 56. The track's width isn't read here, so a caller who changes
  // it has to fit the knob or the padding to it.
  return {
    width,
    height,
    off: numberOr(INSET, paddingStart, paddingLeft),
    on: width + numberOr(INSET, paddingEnd, paddingRight),
  }
}

export function Switch(props: ControlProps) {
  const { isOn, inputOuterStyle, inputInnerStyle, inputDetailStyle, switchAccessibilityMode } = props
  const { background, fill } = trackColors(props)
  const { width, height, on, off } = measure(inputInnerStyle, inputDetailStyle)
  // The inner style colours the knob while it is off, when the Fill that shares this style is
  // transparent.
  const ownKnobColor = StyleSheet.flatten(isOn ? inputDetailStyle : inputInnerStyle)?.backgroundColor

  return (
    <View style={[styles.track, { backgroundColor: background }, inputOuterStyle]}>
      <Fill isOn={isOn} style={[{ backgroundColor: fill }, inputInnerStyle]} />
      {switchAccessibilityMode && <SwitchAccessibilityLabel {...props} mode={switchAccessibilityMode} />}
      <AnimatedView
        style={[
          styles.knob,
          inputDetailStyle as ViewStyle,
          { width, height, backgroundColor: ownKnobColor ?? knobColor(props) },
          sliding,
          { transform: [{ translateX: isOn ? on : off }] },
        ]}
      />
    </View>
  )
}

const sliding = transition(300, 'transform', 'ease-in-out')

const styles = StyleSheet.create({
  track: {
    width: 56,
    height: 32,
    borderRadius: 16,
    flexGrow: 0,
    flexShrink: 0,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  knob: { position: 'absolute', left: 0, borderRadius: 12 },
})
