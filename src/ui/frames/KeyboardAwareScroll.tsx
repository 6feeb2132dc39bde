import { type ReactNode, useRef } from 'react'
import { Platform, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useKeyboardOverlap } from './useKeyboardOverlap'

interface KeyboardAwareScrollProps {
  children: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** Scrolls a form so that the field in use stays above the keyboard. */
export function KeyboardAwareScroll({ children, contentContainerStyle }: KeyboardAwareScrollProps) {
  const frame = useRef<View>(null)
  const paddingBottom = useKeyboardOverlap(frame)
  return (
    <View ref={frame} style={[styles.frame, { paddingBottom }]}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        bounces
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {children}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: Platform.select({ android: { flexGrow: 1, paddingBottom: 80 }, default: {} }),
})
