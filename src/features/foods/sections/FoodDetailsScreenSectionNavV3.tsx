import { useCallback } from 'react'
import { StyleSheet } from 'react-native'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { getScreenWidth } from '@/platform'
import { aeroTheme, colors, isTextLarge } from '@/ui'
import { SectionNav, type SectionNavProps, type TabLook } from './SectionNav'
import { FOOD_NAV_TAB_NAMES, type OfferedSection, tabs, titles } from './tabs'

/** The sections of the current page, as pills. */
export function FoodDetailsScreenSectionNavV3({ currentFoodId, onTabSectionPress }: SectionNavProps) {
  useLanguage()
  const hasLongWords = isTextLarge() || tabs.some((tab) => translate(titles[tab]).length > LONGEST_OF_THREE)
  const choose = useCallback(
    (tab: OfferedSection) => {
      trackPostHog(POSTHOG_EVENTS.foodNavClicked, { tabName: FOOD_NAV_TAB_NAMES[tab] })
      onTabSectionPress(tab)
    },
    [onTabSectionPress],
  )
  return (
    <SectionNav
      currentFoodId={currentFoodId}
      onTabSectionPress={choose}
      place={hasLongWords ? styles.half : styles.third}
      look={look}
      steps={1}
    />
  )
}

/** Three buttons stand in a line while the letters of each find room there, else two. */
const LONGEST_OF_THREE = 13

/** On the smallest phones three buttons fit into a line with smaller words only. */
const label = aeroTheme.text.regular[getScreenWidth() < 375 ? 'sm' : 'base']

const styles = StyleSheet.create({
  third: { flexGrow: 1, flexBasis: '30%' },
  half: { flexGrow: 1, flexBasis: '45%' },
  pill: { borderWidth: 1, borderRadius: 20, borderColor: colors.border, backgroundColor: colors.palette.neutral100 },
  selected: { backgroundColor: colors.text },
  label: { ...label, color: colors.text },
  selectedLabel: { color: colors.palette.neutral100 },
})

const look: TabLook = (isSelected) => ({
  button: [styles.pill, isSelected && styles.selected],
  label: [styles.label, isSelected && styles.selectedLabel],
})
