import { type ReactNode, useRef } from 'react'
import { Platform, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useKeyboard } from './useKeyboard'

interface KeyboardAwareScrollProps {
  children: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** Scrolls a form so that the field in use stays above the keyboard. */
export function KeyboardAwareScroll({ children, contentContainerStyle }: KeyboardAwareScrollProps) {
  const frame = useRef<View>(null)
  const { overlap } = useKeyboard(frame)
  // Scroll views of iOS make room for the keyboard themselves, browsers shrink the page.
  const paddingBottom = Platform.OS === 'android' ? overlap : 0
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
