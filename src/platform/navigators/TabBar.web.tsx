/*
 * Draws the browser's tab bar from the navigator's state and each page's options. A plain click is
 * taken from the browser and announced as `tabPress`; unless a listener prevents it, the navigator
 * then switches to that tab.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { CommonActions, useLinkBuilder, useTheme } from '@react-navigation/native'
import type { CSSProperties, MouseEvent } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

/**
 * Passed to `tabBarIcon` as its size; it fits within the 31 by 28 box of `styles.icon`.
 */
const ICON = 25

/** A row of links, which a browser can also open in a tab of its own. Pages without an icon have none. */
export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { colors } = useTheme()
  const { buildHref } = useLinkBuilder()
  // Undefined if the index points at no route; then no page's bar style or background applies.
  const open = state.routes[state.index]?.key
  return (
    <View
      role="navigation"
      style={[
        styles.bar,
        { backgroundColor: colors.card, borderColor: colors.border },
        open && (descriptors[open]?.options.tabBarStyle as StyleProp<ViewStyle>),
      ]}
    >
      {open && descriptors[open]?.options.tabBarBackground?.()}
      <View role="tablist" style={styles.row}>
        {state.routes.map(({ key, name, params }) => {
          const { title, tabBarIcon, tabBarLabelStyle, ...options } = descriptors[key]?.options ?? {}
          if (!tabBarIcon) return null
          const isOpen = key === open
          // May be undefined; the icon then takes the theme's text colour.
          const color = isOpen ? options.tabBarActiveTintColor : options.tabBarInactiveTintColor
          const press = (event: MouseEvent) => {
            // A click with one of these keys stays with the browser, which can open the address in
            // another tab or window.
            if (event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) return
            // Otherwise the browser would follow the link and load the page anew, losing the app's
            // state.
            event.preventDefault()
            // Sent for the open tab too, since a stack inside it listens for this to return to its
            // first page.
            const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
            if (!isOpen && !defaultPrevented) navigation.dispatch(CommonActions.navigate(name, params))
          }
          return (
            <a
              key={key}
              role="tab"
              href={buildHref(name, params)}
              aria-selected={isOpen}
              aria-label={options.tabBarAccessibilityLabel}
              onClick={press}
              style={BUTTON}
            >
              <View style={styles.icon}>
                {tabBarIcon({ focused: isOpen, color: color ?? colors.text, size: ICON })}
              </View>
              <Text numberOfLines={1} style={[tabBarLabelStyle, { color }]}>
                {title}
              </Text>
            </a>
          )
        })}
      </View>
    </View>
  )
}

/**
 * A plain object of CSS, because `<a>` is an element of the page itself and not a React Native
 * view.
 */
const BUTTON: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flex: 1,
  flexDirection: 'column',
  alignItems: 'center',
  boxSizing: 'border-box',
  minWidth: 0,
  padding: '5px 0',
  textDecoration: 'none',
  touchAction: 'manipulation',
  userSelect: 'none',
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: StyleSheet.hairlineWidth },
  row: { flex: 1, flexDirection: 'row' },
  icon: { width: 31, height: 28, alignItems: 'center', justifyContent: 'center' },
})
