/*
 * Lays out a swipeable row on native: the content and its actions sit inside one view that `slide`
 * moves, so they travel together. The measured width of the actions goes out through
 * `onActionsWidth`. Whether the row is open comes in as a prop, and touches or the screen reader's
 * button ask for a change through `setOpen`.
 */
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AnimatedView } from '@/platform/motion'
import type { RowFrameProps } from './types'

/** Screen readers don't find what lies beside the row: they get a button of their own that opens it. */
export function RowFrame(props: RowFrameProps) {
  const { actions, isEnabled, slide, isOpen, setOpen, onActionsWidth, children } = props
  return (
    <View style={styles.frame} onTouchEnd={() => isOpen && setOpen(false)}>
      {isEnabled && (
        <View
          accessible
          accessibilityRole="button"
          accessibilityLabel={translate('spoken.actions')}
          accessibilityState={{ expanded: isOpen }}
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={() => setOpen(!isOpen)}
          style={StyleSheet.absoluteFill}
        />
      )}
      <AnimatedView style={slide}>
        {children}
        <View
          style={styles.actions}
          accessibilityElementsHidden={!isOpen}
          importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
          onLayout={({ nativeEvent }) => onActionsWidth(nativeEvent.layout.width)}
        >
          {actions}
        </View>
      </AnimatedView>
    </View>
  )
}

/**
 * With `left: '100%'` the actions begin where the row ends, and `overflow: 'hidden'` cuts them off
 * there until the slide brings them in.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  actions: { position: 'absolute', top: 0, bottom: 0, left: '100%', flexDirection: 'row' },
})
