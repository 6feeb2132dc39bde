import { type ReactNode, useRef } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Standing } from '../toasts/Standing'
import { aeroTheme } from '../tokens/aero'
import { useKeyboard } from './useKeyboard'

interface FormPageProps {
  /** Makes room for the fields while the keyboard is up. */
  heading?: ReactNode
  children: ReactNode
  /** Stays above the keyboard. */
  footer?: ReactNode
  contentStyle?: StyleProp<ViewStyle>
  /** What lies behind it is seen. */
  isClear?: boolean
}

/** A form that scrolls above the button that sends it. A tap beside the fields closes the keyboard. */
export const FormPage = ({ heading, children, footer, contentStyle, isClear }: FormPageProps) => {
  const page = useRef<View>(null)
  const { isShown, overlap } = useKeyboard(page)
  const { bottom } = useSafeAreaInsets()
  return (
    <View ref={page} style={[styles.page, !isClear && styles.white, { paddingBottom: overlap || bottom }]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, contentStyle]}
      >
        {isShown ? null : heading}
        {children}
      </ScrollView>
      {footer ? <Standing style={styles.footer}>{footer}</Standing> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  white: { backgroundColor: '#FFFFFF' },
  content: { paddingTop: 40, paddingHorizontal: 20, paddingBottom: 20 },
  footer: { padding: 20, borderTopWidth: 1, borderColor: aeroTheme.colors.borderPrimary },
})
