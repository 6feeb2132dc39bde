/*
 * Lays out a whole screen: an outer view with the background colour, the safe area padding and the
 * status bar, and inside it a body that holds the children. `Screen` keeps the props of the outer
 * view for itself and hands the rest to one of two bodies, a plain view or a scroll view. In the
 * scrolling body the measured heights of the view and of its content go to `useAutoScroll`, which
 * answers with whether scrolling is on.
 */
import { useIsFocused, useScrollToTop } from '@react-navigation/native'
import { StatusBar, type StatusBarProps, type StatusBarStyle } from 'expo-status-bar'
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import { ScrollView, type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { resolveSx, type Sx } from '../styling/sx'
import { useTheme } from '../styling/ThemeProvider'
import { colors } from '../tokens/colors'
import { type FitThreshold, useAutoScroll } from './useAutoScroll'
import { type SafeAreaEdge, useSafeAreaInsetsStyle } from './useSafeAreaInsetsStyle'

interface BodyProps {
  style?: StyleProp<ViewStyle>
  sx?: Sx
  contentContainerStyle?: StyleProp<ViewStyle>
  contentContainerSx?: Sx
  children?: ReactNode
}

interface ScrollingBodyProps extends BodyProps {
  keyboardShouldPersistTaps?: 'always' | 'never' | 'handled'
  ScrollViewProps?: ScrollViewProps & { ref?: Ref<ScrollView> }
  /**
   * Counts for the "auto" variant alone, since `useAutoScroll` doesn't compare heights for the
   * others.
   */
  scrollEnabledToggleThreshold?: FitThreshold
}

export interface ScreenProps extends ScrollingBodyProps {
  /** "auto" scrolls only while its content doesn't fit. */
  variant?: 'fixed' | 'scroll' | 'auto'
  backgroundColor?: string
  safeAreaEdges?: readonly SafeAreaEdge[]
  statusBarStyle?: StatusBarStyle
  StatusBarProps?: StatusBarProps
}

/** That of the page in front: those behind it and in other tabs stay mounted. Apart, so that they aren't drawn again. */
export const StatusBarInFront = (props: StatusBarProps) => (useIsFocused() ? <StatusBar {...props} /> : null)

export function Screen(props: ScreenProps) {
  // Without `safeAreaEdges` no edge is padded, so a screen has to name those it wants kept free.
  const { variant = 'fixed', backgroundColor = colors.background, safeAreaEdges, ...others } = props
  // `StatusBarProps` is spread after `statusBarStyle`, so a `style` in it wins.
  const { statusBarStyle = 'dark', StatusBarProps, ...body } = others
  const insets = useSafeAreaInsetsStyle(safeAreaEdges)
  return (
    <View style={[styles.fill, { backgroundColor }, insets]}>
      <StatusBarInFront style={statusBarStyle} {...StatusBarProps} />
      {variant === 'fixed' ? <FixedBody {...body} /> : <ScrollingBody {...body} isAuto={variant === 'auto'} />}
    </View>
  )
}

/**
 * `Screen` passes the scroll props here too, and they have no effect. In both style lists the
 * later entry wins: `style` over `sx` over the base.
 */
function FixedBody({ style, sx, contentContainerStyle, contentContainerSx, children }: BodyProps) {
  const theme = useTheme()
  return (
    <View style={[styles.fill, resolveSx(sx, theme), style]}>
      <View style={[styles.fixedContent, resolveSx(contentContainerSx, theme), contentContainerStyle]}>{children}</View>
    </View>
  )
}

function ScrollingBody(props: ScrollingBodyProps & { isAuto: boolean }) {
  const { isAuto, style, sx, contentContainerStyle, contentContainerSx, children } = props
  const { keyboardShouldPersistTaps = 'handled', ScrollViewProps = {}, scrollEnabledToggleThreshold } = props
  const theme = useTheme()
  const auto = useAutoScroll(isAuto, scrollEnabledToggleThreshold)
  // Taken out because the component needs all three itself: it records each height first and then
  // calls the caller's handler. What is left in `given` is spread after the defaults, so a
  // `scrollEnabled` or `keyboardShouldPersistTaps` in it overrides them.
  const { ref, onLayout, onContentSizeChange, ...given } = ScrollViewProps
  const scrollView = useRef<ScrollView>(null)
  useScrollToTop(scrollView)
  // The scroll view takes one ref, which `useScrollToTop` needs, so the caller's ref is given the
  // same scroll view from here.
  useImperativeHandle(ref, () => scrollView.current as ScrollView)

  return (
    <ScrollView
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      scrollEnabled={auto.scrollEnabled}
      {...given}
      ref={scrollView}
      onLayout={(event) => {
        auto.setViewHeight(event.nativeEvent.layout.height)
        onLayout?.(event)
      }}
      onContentSizeChange={(width, height) => {
        auto.setContentHeight(height)
        onContentSizeChange?.(width, height)
      }}
      style={[styles.fill, given.style, resolveSx(sx, theme), style]}
      contentContainerStyle={[
        styles.content,
        given.contentContainerStyle,
        resolveSx(contentContainerSx, theme),
        contentContainerStyle,
      ]}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1, width: '100%' },
  content: { justifyContent: 'flex-start', alignItems: 'stretch' },
  fixedContent: { flex: 1, justifyContent: 'flex-start', alignItems: 'stretch' },
})
