/*
 * Draws a checkbox as a box with a Fill over it that holds the tick. Turning it off fades the Fill
 * to opacity 0 and leaves the tick mounted. The caller's styles come after the ones made here and
 * win over them.
 */
import { Image, StyleSheet, View } from 'react-native'
import { iconRegistry } from '../pictures/iconRegistry'
import type { ControlProps } from './controlProps'
import { Fill } from './Fill'
import { boxColors } from './look'

export function Checkbox(props: ControlProps) {
  // The default covers a missing name; one that the registry lacks falls back to the same picture
  // further down.
  const { inputOuterStyle, inputInnerStyle, inputDetailStyle, checkboxIcon = 'check' } = props
  const { background, border, fill, detail } = boxColors('checkbox', props)
  return (
    <View style={[styles.box, { backgroundColor: background, borderColor: border }, inputOuterStyle]}>
      <Fill isOn={props.isOn} style={[{ backgroundColor: fill }, inputInnerStyle]}>
        <Image
          source={iconRegistry[checkboxIcon] ?? iconRegistry.check}
          resizeMode="contain"
          tintColor={detail}
          style={[styles.tick, inputDetailStyle]}
        />
      </Fill>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    borderRadius: 4,
    borderWidth: 2,
    flexGrow: 0,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  tick: { width: 20, height: 20 },
})
