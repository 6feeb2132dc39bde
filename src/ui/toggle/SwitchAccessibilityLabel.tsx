/*
 * Draws the mark inside a switch, a bar or a ring in 'text' mode and one of two pictures in 'icon'
 * mode. Switch lays it between the Fill and the knob.
 */
import { Image, StyleSheet, View } from 'react-native'
import { iconRegistry } from '../pictures/iconRegistry'
import type { ControlProps } from './controlProps'
import { markColor } from './look'

/** Tells on from off without colour: a mark in the half of the track that the knob leaves free. */
export function SwitchAccessibilityLabel({ mode, ...props }: ControlProps & { mode: 'text' | 'icon' }) {
  const { isOn } = props
  // The same choice as for the knob in Switch: a colour of the caller's own goes to both.
  const own = StyleSheet.flatten(isOn ? props.inputDetailStyle : props.inputInnerStyle)?.backgroundColor
  const color = own ?? markColor(props)
  return (
    <View style={[styles.half, isOn ? styles.start : styles.end]}>
      {mode === 'icon' ? (
        <Image
          source={isOn ? iconRegistry.view : iconRegistry.hidden}
          resizeMode="contain"
          tintColor={color}
          style={styles.icon}
        />
      ) : (
        <View style={isOn ? [styles.bar, { backgroundColor: color }] : [styles.ring, { borderColor: color }]} />
      )}
    </View>
  )
}

/**
 * On a track 56 wide a half takes 22.4 and starts 2.8 from its edge. It ends at 25.2, short of the
 * knob that rests at 28 when on.
 */
const styles = StyleSheet.create({
  half: { position: 'absolute', width: '40%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  start: { left: '5%' },
  end: { right: '5%' },
  icon: { width: 14, height: 14 },
  bar: { width: 2, height: 12 },
  ring: { width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
})
