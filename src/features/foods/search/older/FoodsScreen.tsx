import { StyleSheet } from 'react-native'
import { OfflineBanner } from '@/common/OfflineBanner'
import { translate, useLanguage } from '@/i18n'
import { Screen, SearchInput } from '@/ui'
import { AgeNotice } from '../AgeNotice'
import { SearchResults } from '../SearchResults'
import { useSearchField } from '../useSearchField'
import { useTabVisits } from '../useTabVisits'
import { FoodSearchList } from './FoodSearchList'

const loadFoodPage = () => import('../../page/older/FoodDetailsScreen')

/** Apart from the list, so that a key draws only the field again. */
function SearchField() {
  const { searchValue, ...field } = useSearchField()
  useLanguage()
  return (
    <SearchInput
      value={searchValue}
      placeholderText={translate('search.searchPlaceholder')}
      containerStyle={styles.field}
      {...field}
    />
  )
}

/** The foods tab of the older experience. */
export function FoodsScreen() {
  useTabVisits(loadFoodPage)
  return (
    <>
      <Screen statusBarStyle="light">
        <SearchField />
        <OfflineBanner />
        <SearchResults List={FoodSearchList} />
      </Screen>
      <AgeNotice />
    </>
  )
}

// The cards vanish below it, not at its very edge.
const styles = StyleSheet.create({ field: { paddingBottom: 8 } })
