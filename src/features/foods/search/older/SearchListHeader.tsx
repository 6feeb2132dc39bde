import { useIsFocused } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { navigate } from '@/core/navigation'
import { hasSeenFoodDisclaimerSelector, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { Text, Tooltip, TooltipContent, tw, useWalkthroughContext } from '@/ui'
import { isFiltered } from '../actions'
import { SortFilterIcon } from './SortFilterIcon'

const openFilters = () => navigate('FiltersModal', { isExploreTab: false })

/** Above the found foods: what they are, and the way to sort and filter them. */
export function SearchListHeader({ isListKnown }: { isListKnown: boolean }) {
  const { activeTooltip, handleDone } = useWalkthroughContext()
  const isNoticeSeen = useAppSelector(hasSeenFoodDisclaimerSelector)
  const isActive = useAppSelector(isFiltered)
  // The tab is drawn while another one is open.
  const isFocused = useIsFocused()
  useLanguage()
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" tx="common.foods" style={tw('font-sofia-bold text-lg text-primary')} />
      <Tooltip
        isVisible={activeTooltip === 1 && isListKnown && isNoticeSeen && isFocused}
        onClose={handleDone}
        content={
          <TooltipContent
            text={translate('walkthrough.foods.search')}
            position={1}
            total={1}
            buttonText={translate('walkthrough.done')}
            onButtonPress={handleDone}
            onClose={handleDone}
          />
        }
      >
        <SortFilterIcon label={translate('common.searchListHeaderSort')} isActive={isActive} onPress={openFilters} />
      </Tooltip>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingBottom: 12 },
})
