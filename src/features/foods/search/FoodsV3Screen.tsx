/*
 * Lays out the V3 foods tab, with header and results under one provider so that both can reach the
 * shared header state.
 */
import { OfflineBanner } from '@/common/OfflineBanner'
import { Screen } from '@/ui'
import { AgeNotice } from './AgeNotice'
import { FoodsHeaderV3 } from './FoodsHeaderV3'
import { FoodsTabProvider } from './FoodsTabContext'
import { FoodSearchListV3 } from './results/FoodSearchListV3'
import { SearchResults } from './SearchResults'
import { useTabVisits } from './useTabVisits'

/**
 * Imports nothing until it is called, and stays the same function at each render.
 */
const loadFoodPage = () => import('../page/FoodDetailsScreenV3')

export function FoodsV3Screen() {
  useTabVisits(loadFoodPage)
  return (
    <FoodsTabProvider>
      <Screen statusBarStyle="light">
        <FoodsHeaderV3 />
        <OfflineBanner />
        <SearchResults List={FoodSearchListV3} />
      </Screen>
      <AgeNotice />
    </FoodsTabProvider>
  )
}
