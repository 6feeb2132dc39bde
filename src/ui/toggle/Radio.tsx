/*
 * Draws a radio button as a ring with a Fill over it that holds the dot, coloured by the state it
 * is given. It displays `isOn` and handles no press itself.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { ControlProps } from './controlProps'
import { Fill } from './Fill'
import { boxColors } from './look'

export function Radio(props: ControlProps) {
  const { inputOuterStyle, inputInnerStyle, inputDetailStyle } = props
  const { background, border, fill, detail } = boxColors('radio', props)
  return (
    <View style={[styles.ring, { backgroundColor: background, borderColor: border }, inputOuterStyle]}>
      <Fill isOn={props.isOn} style={[{ backgroundColor: fill }, inputInnerStyle]}>
        <View style={[styles.dot, { backgroundColor: detail }, inputDetailStyle as ViewStyle]} />
      </Fill>
    </View>
  )
}

/**
 * The radii are half the sizes, 12 of 24 and 6 of 12. A caller who makes either one larger has to
 * pass a larger radius too, or it stops being round.
 */
const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    flexGrow: 0,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
})
