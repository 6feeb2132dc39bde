import { StyleSheet, View } from 'react-native'
import { SideDrag } from '../drag/SideDrag'
import type { StackFrameProps } from './types'

/** A screen reader finds the stack itself before the card in front, and turns it over like any other dial. */
export const StackFrame = ({ label, position, onStep, children, ...drag }: StackFrameProps) => (
  <SideDrag {...drag}>
    {onStep && (
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={label}
        accessibilityValue={{ text: position }}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
        style={StyleSheet.absoluteFill}
      />
    )}
    {children}
  </SideDrag>
)
