import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReachableContext } from './useIsReachable'

/** Its children can always be seen, but only be pressed, focused and read aloud when `isReachable`. */
export const Reachable = ({ isReachable, children }: { isReachable: boolean; children: ReactNode }) => (
  <View
    style={[styles.frame, { pointerEvents: isReachable ? 'auto' : 'none' }]}
    accessibilityElementsHidden={!isReachable}
    importantForAccessibility={isReachable ? 'auto' : 'no-hide-descendants'}
  >
    <ReachableContext value={isReachable}>{children}</ReachableContext>
  </View>
)

const styles = StyleSheet.create({ frame: { flex: 1 } })
