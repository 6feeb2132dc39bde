import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { CommonActions } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { TourStep } from '@/common/tours'
import { useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

/** The pills scroll by this much for each tab, so that the open one stands free. */
const STEP = 120
const LEAD = 40

interface TabBarProps extends BottomTabBarProps {
  /** Fills the open pill and writes on the others. */
  ink: string
}

/** The tracker's tabs as a row of pills. */
export function TabBar({ state, descriptors, navigation, ink }: TabBarProps) {
  const row = useRef<ScrollView>(null)
  useLanguage()
  useEffect(() => {
    row.current?.scrollTo({ x: Math.max(0, state.index * STEP - LEAD), animated: true })
  }, [state.index])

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
          const color = isOpen ? '#FFFFFF' : ink
          const press = () => {
            const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
            if (!isOpen && !defaultPrevented) navigation.dispatch(CommonActions.navigate(name, params, { merge: true }))
          }
          return (
            <Pressable
              key={key}
              accessibilityRole="tab"
              aria-selected={isOpen}
              onPress={press}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
              style={({ pressed }) => [
                styles.pill,
                isOpen && { borderColor: ink, backgroundColor: ink },
                pressed && styles.pressed,
              ]}
            >
              {tabBarIcon?.({ focused: isOpen, color, size: 16 })}
              <Text text={title} style={[styles.label, { color }]} />
            </Pressable>
          )
        })}
      </ScrollView>
    </TourStep>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 20, paddingVertical: 8 },
  pill: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  pressed: { opacity: 0.7 },
  label: text.semibold.sm,
})
