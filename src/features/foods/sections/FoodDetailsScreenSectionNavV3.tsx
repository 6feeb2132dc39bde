import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { foodSearch } from '@/content'
import { MIXPANEL_EVENTS, POSTHOG_EVENTS, trackMixpanel, trackPostHog } from '@/core/reports'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { getScreenWidth } from '@/platform'
import { aeroTheme, colors, Text, Tooltip, TooltipContent, useWalkthroughContext } from '@/ui'
import { type FoodDetailsTab, FoodDetailsTabs, sections, tabs } from './tabs'
import { useChosenTab } from './useChosenTab'

type FoodDetailsScreenSectionNavV3Props = { currentFoodId: string; onTabSectionPress: (tab: FoodDetailsTab) => void }

/** One button for each section of a food's page. */
export const FoodDetailsScreenSectionNavV3 = memo(function FoodDetailsScreenSectionNavV3({
  currentFoodId,
  onTabSectionPress,
}: FoodDetailsScreenSectionNavV3Props) {
  const dispatch = useAppDispatch()
  const chosen = useChosenTab(currentFoodId)
  const { activeTooltip, handleClose, handleDone } = useWalkthroughContext()
  useLanguage()
  const hasLongWords = tabs.some((tab) => translate(sections[tab].label).length > LONGEST_OF_THREE)
  const place = hasLongWords ? styles.half : styles.third

  const choose = (tab: FoodDetailsTab) => {
    trackMixpanel(MIXPANEL_EVENTS.InformativeArticles, { Article_Title: tab })
    dispatch(foodSearch.setSelectedTabForFoodId({ id: currentFoodId, tab }))
    trackPostHog(POSTHOG_EVENTS.foodNavClicked, { tabName: sections[tab].tabName })
    onTabSectionPress(tab)
  }

  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {tabs.map((tab) => {
        const button = <SectionTab tab={tab} isSelected={tab === chosen} onPress={choose} />
        if (tab !== FoodDetailsTabs.HowToServe) {
          return (
            <View key={tab} style={place}>
              {button}
            </View>
          )
        }
        return (
          <Tooltip
            key={tab}
            placement="top"
            isVisible={activeTooltip === 1}
            onClose={handleClose}
            style={place}
            content={
              <TooltipContent
                text={translate('walkthrough.food_details.how')}
                position={1}
                total={1}
                buttonText={translate('walkthrough.done')}
                onButtonPress={handleDone}
                onClose={handleClose}
              />
            }
          >
            {button}
          </Tooltip>
        )
      })}
    </View>
  )
})

type SectionTabProps = { tab: FoodDetailsTab; isSelected: boolean; onPress: (tab: FoodDetailsTab) => void }

const SectionTab = ({ tab, isSelected, onPress }: SectionTabProps) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isSelected}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={() => onPress(tab)}
    style={({ pressed }) => [styles.tab, isSelected && styles.selected, pressed && styles.pressed]}
  >
    <Text
      numberOfLines={2}
      tx={sections[tab].label}
      style={[label, styles.label, { color: isSelected ? colors.palette.neutral100 : colors.text }]}
    />
  </Pressable>
)

/** Three buttons stand in a line while the letters of each find room there, else two. */
const LONGEST_OF_THREE = 13

/** On the smallest phones three buttons fit into a line with smaller words only. */
const label = aeroTheme.text.regular[getScreenWidth() < 375 ? 'sm' : 'base']

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  third: { flexGrow: 1, flexBasis: '30%' },
  half: { flexGrow: 1, flexBasis: '45%' },
  tab: {
    flexGrow: 1,
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.border,
    backgroundColor: colors.palette.neutral100,
  },
  label: { textAlign: 'center' },
  selected: { backgroundColor: colors.text },
  pressed: { opacity: 0.8 },
})
