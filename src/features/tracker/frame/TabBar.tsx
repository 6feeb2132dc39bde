/*
 * Draws the navigator's routes as a sideways scrolling row of pills and keeps the open one in
 * sight. Each pill stores its right edge in a ref once it is laid out, and showOpen combines that
 * edge with the frame's width to find the scroll offset. It runs when the open index or the width
 * changes, and again when the open pill is laid out, as the edge may not be known earlier.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { CommonActions } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { TourStep } from '@/common/tours'
import { useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'

/** The pills scroll by this much for each tab, so that the open one stands free. */
const STEP = 120
/**
 * Taken off the offset so that the row stops a little short: tab 2 gives 2 * 120 - 40 = 200, while
 * tab 0 gives -40 and is held at 0.
 */
const LEAD = 40
const EDGE = 8

/** The tracker's tabs as a row of pills. */
export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const row = useRef<ScrollView>(null)
  // Right edge of each pill by index, measured within the row. It is a ref because a new
  // measurement should move the row, not render it again.
  const ends = useRef<number[]>([])
  const width = useFrameWidth()
  useLanguage()
  const showOpen = useCallback(() => {
    // Large text takes it further.
    const hidden = (ends.current[state.index] ?? 0) + EDGE - width
    // The largest offset wins. If tab 3 ends at 760 in a frame 390 wide, hidden is 760 + 8 - 390 =
    // 378 and beats 3 * 120 - 40 = 320. An edge not yet measured counts as 0, which makes hidden
    // negative for any frame wider than 8.
    row.current?.scrollTo({ x: Math.max(0, state.index * STEP - LEAD, hidden), animated: true })
  }, [state.index, width])
  useEffect(showOpen, [showOpen])

  return (
    <TourStep step={3} total={3} text="walkthrough.tracker.header">
      <ScrollView
        ref={row}
        accessibilityRole="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {state.routes.map(({ key, name, params }, index) => {
          const { title = name, tabBarIcon } = descriptors[key]?.options ?? {}
          const isOpen = index === state.index
          const color = isOpen ? '#FFFFFF' : colors.brandPrimary
          const press = () => {
            // Sent for the open tab as well, because useScrollToTop in a screen listens for it.
            // Navigation follows only for a closed tab, and only if no listener prevented it.
            const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
            if (!isOpen && !defaultPrevented) navigation.dispatch(CommonActions.navigate(name, params, { merge: true }))
          }
          return (
            <Pressable
              key={key}
              accessibilityRole="tab"
              aria-selected={isOpen}
              onPress={press}
              onLayout={({ nativeEvent: { layout } }) => {
                ends.current[index] = layout.x + layout.width
                // The offset depends on the open pill's edge alone; the others just store theirs
                // for later.
                if (isOpen) showOpen()
              }}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
              style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
            >
              <View style={[styles.pill, isOpen && styles.open]}>
                {tabBarIcon?.({ focused: isOpen, color, size: 16 })}
                <Text text={title} style={[styles.label, { color }]} />
              </View>
            </Pressable>
          )
        })}
      </ScrollView>
    </TourStep>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: EDGE },
  tab: { minHeight: 50, justifyContent: 'center' },
  pill: {
    minHeight: 35,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: colors.brandPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  open: { backgroundColor: colors.brandPrimary },
  pressed: { opacity: 0.7 },
  label: text.semibold.sm,
})
