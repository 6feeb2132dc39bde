/*
 * Shows the number of foods tried as a header button and opens the food list filtered to them. The
 * count comes from the milestones together with the logged foods, and the press prepares the
 * search before it navigates.
 */
import Carrot from 'lucide-react-native/icons/carrot'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { foodSearch } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import { known, useGetLogsForBabyQuery, useGetMilestonesQuery } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { Text, typography } from '@/ui'
import { countFoodsTried } from './foodsTried'
import { HeaderButton } from './HeaderButton'

/** Counts the foods that the baby has tried and leads to them. */
export const FoodsTriedButton = ({ babyId, isShown }: { babyId: string; isShown: boolean }) => {
  const dispatch = useAppDispatch()
  const milestones = known(useGetMilestonesQuery(babyId))
  const logs = useGetLogsForBabyQuery(babyId)
  // Only the milestones hold the number back. Logs that haven't arrived go in as undefined, so the
  // count may still change when they do. After a failure the dash stays, while loading shows a
  // spinner in its place.
  const count =
    milestones.state === 'known' ? countFoodsTried(milestones.data.foodsTriedIds, logs.currentData?.foods) : '–'
  useLanguage()

  // The old search term is cleared first, so that it doesn't narrow the tried foods. The search
  // isn't awaited: the screen opens at once, and prefiltered tells it that a filter is set.
  const showTriedFoods = () => {
    dispatch(foodSearch.setSearchTerm(''))
    void dispatch(foodSearch.handleSearch({ filters: { tried: 'true' } }))
    navigate(Routes.foods, { prefiltered: true })
  }

  return (
    <HeaderButton
      icon={Carrot}
      label={`${translate('milestones.foodsTried')}: ${count}`}
      isShown={isShown}
      onPress={showTriedFoods}
    >
      {milestones.state === 'loading' ? (
        <ActivityIndicator size="small" color="#FFFFFF" />
      ) : (
        <Text text={String(count)} style={styles.count} />
      )}
    </HeaderButton>
  )
}

const styles = StyleSheet.create({
  count: { fontFamily: typography.primary.bold, fontSize: 18, lineHeight: 24, color: '#FFFFFF' },
})
