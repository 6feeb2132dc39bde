/*
 * Draws the row of buttons that switch between the sections of a food's page and records each
 * press. The chosen tab is not kept here: it is read from the store by food id, and a press writes
 * it back there, where SectionContent picks it up through the same hook. The parent supplies the
 * look and the room of a button and a callback for presses, so pages of different design can share
 * the row.
 */
import { memo } from 'react'
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { TourStep } from '@/common/tours'
import { foodSearch } from '@/content'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { useAppDispatch } from '@/core/store'
import { useLanguage } from '@/i18n'
import { growth, Text, useWalkthroughContext } from '@/ui'
import { FoodDetailsTabs, type OfferedSection, tabs, titles } from './tabs'
import { useChosenTab } from './useChosenTab'

/** What a button looks like, chosen or not. */
export type TabLook = (isSelected: boolean) => { button: StyleProp<ViewStyle>; label: StyleProp<TextStyle> }

export interface SectionNavProps {
  currentFoodId: string
  onTabSectionPress: (tab: OfferedSection) => void
}

interface Dress {
  /** The room of one button. */
  place: StyleProp<ViewStyle>
  look: TabLook
  /** How many steps the tour of the page has, which begins here. */
  steps: number
}

/** One button for each section of a food's page. */
export const SectionNav = memo(function SectionNav(props: SectionNavProps & Dress) {
  const { currentFoodId, onTabSectionPress, place, look, steps } = props
  const dispatch = useAppDispatch()
  const chosen = useChosenTab(currentFoodId)
  const { handleClose } = useWalkthroughContext()
  useLanguage()

  const choose = (tab: OfferedSection) => {
    // Analytics receive the tab's key, such as "faq", and not the translated title, so the value
    // is the same in every language.
    trackMixpanel(MIXPANEL_EVENTS.InformativeArticles, { Article_Title: tab })
    // The choice is stored under the food's id, so one food's tab does not change another's. It is
    // dispatched before onTabSectionPress, so the parent's callback runs after the store has been
    // told.
    dispatch(foodSearch.setSelectedTabForFoodId({ id: currentFoodId, tab }))
    onTabSectionPress(tab)
  }

  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {tabs.map((tab) => {
        // The chosen tab can be one without a button, such as "videos" or "none"; then no button
        // is marked as selected.
        const button = <SectionTab tab={tab} isSelected={tab === chosen} look={look} onPress={choose} />
        if (tab !== FoodDetailsTabs.HowToServe) {
          return (
            <View key={tab} style={place}>
              {button}
            </View>
          )
        }
        // TourStep takes the place style that a plain View has around the other buttons, so this
        // one keeps the same room in the row. It is step 1 of the total that the page passes in.
        return (
          <TourStep
            key={tab}
            step={1}
            total={steps}
            text="walkthrough.food_details.how"
            placement="top"
            style={place}
            onLeave={handleClose}
          >
            {button}
          </TourStep>
        )
      })}
    </View>
  )
})

interface SectionTabProps {
  tab: OfferedSection
  isSelected: boolean
  look: TabLook
  onPress: (tab: OfferedSection) => void
}

/**
 * Later styles win in the array: the look can override the shared tab style, and the pressed
 * opacity comes last so that it shows with whatever look is given.
 */
const SectionTab = ({ tab, isSelected, look, onPress }: SectionTabProps) => {
  const { button, label } = look(isSelected)
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={() => onPress(tab)}
      style={({ pressed }) => [styles.tab, button, pressed && styles.pressed]}
    >
      <Text numberOfLines={2} maxFontSizeMultiplier={growth.mark} tx={titles[tab]} style={[styles.label, label]} />
    </Pressable>
  )
}

/**
 * The hitSlop of 4 above and below makes a button of the minimum height 38 answer over 46. The gap
 * of 8 between wrapped rows is just enough for two such margins to meet without overlapping.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tab: { flexGrow: 1, minHeight: 38, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: { textAlign: 'center' },
  pressed: { opacity: 0.8 },
})
