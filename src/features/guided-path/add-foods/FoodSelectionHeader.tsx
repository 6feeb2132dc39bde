/*
 * Draws the headers for the pages where foods are chosen and planned, and for those that branch
 * off. Both put a back chevron and a title into the same bar, but only the first adds a progress
 * track. Its filled part follows from the route's place in STEPS, so a change to that list moves
 * the progress of the pages in it.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackChevron, BackSpace } from '@/common/headers/BackChevron'
import { Routes } from '@/core/navigation'
import { aeroTheme, Text } from '@/ui'

const { colors, text } = aeroTheme

type HeaderProps = Pick<NativeStackHeaderProps, 'route' | 'options'>

/** The steps from choosing foods to their place in the plan. */
const STEPS: readonly string[] = [Routes.addFoods, Routes.confirmMeals, Routes.mealPlanNonTab]

/**
 * The top inset is padding and not margin, so that the row starts below the status bar while the
 * background still reaches behind it.
 */
const Bar = ({ children }: { children: ReactNode }) => {
  const { top } = useSafeAreaInsets()
  return <View style={[styles.bar, { paddingTop: top }]}>{children}</View>
}

/** Names the skill and shows how far its plan is. */
export const FoodSelectionHeader = ({ route, options }: HeaderProps) => {
  // With three steps, addFoods gives 1/3, confirmMeals 2/3 and mealPlanNonTab 1, which fills the
  // track. A route outside STEPS has index -1, which gives 0 and an empty track.
  const done = (STEPS.indexOf(route.name) + 1) / STEPS.length
  return (
    <Bar>
      <View style={styles.row}>
        <BackChevron color={colors.brandPrimary} />
        <Text accessibilityRole="header" numberOfLines={1} text={options.title ?? ''} style={styles.title} />
        <BackSpace />
      </View>
      <View style={styles.track}>
        <View style={[styles.progress, { width: `${100 * done}%` }]} />
      </View>
    </Bar>
  )
}

/** For the pages that lead off these steps. */
export const FoodSelectionSecondaryHeader = ({ route, options }: HeaderProps) => (
  <Bar>
    <View style={styles.row}>
      <BackChevron color={colors.brandPrimary} />
      <Text accessibilityRole="header" numberOfLines={2} text={options.title || route.name} style={styles.page} />
      <BackSpace />
    </View>
  </Bar>
)

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.backgroundPrimary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20, paddingVertical: 16 },
  title: { ...text.bold.sm, flex: 1, textAlign: 'center', color: colors.brandPrimary },
  page: { ...text.semibold.xl, flex: 1, color: colors.brandPrimary },
  track: { height: 2, backgroundColor: colors.borderPrimary },
  progress: { height: 2, backgroundColor: colors.brandPrimary },
})
