import { StyleSheet, View } from 'react-native'
import { TourStep } from '@/common/tours'
import { navigate } from '@/core/navigation'
import { hasSeenFoodDisclaimerSelector, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { Text, tw } from '@/ui'
import { isFiltered } from '../actions'
import { SortFilterIcon } from './SortFilterIcon'

const openFilters = () => navigate('FiltersModal', { isExploreTab: false })

/** Above the found foods: what they are, and the way to sort and filter them. */
export function SearchListHeader({ isListKnown }: { isListKnown: boolean }) {
  const isNoticeSeen = useAppSelector(hasSeenFoodDisclaimerSelector)
  const isActive = useAppSelector(isFiltered)
  useLanguage()
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" tx="common.foods" style={tw('font-sofia-bold text-lg text-primary')} />
      <TourStep step={1} total={1} text="walkthrough.foods.search" isDue={isListKnown && isNoticeSeen}>
        <SortFilterIcon label={translate('common.searchListHeaderSort')} isActive={isActive} onPress={openFilters} />
      </TourStep>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The icon, not the room around it, ends where the cards do.
    marginRight: -8,
    paddingBottom: 12,
  },
})
