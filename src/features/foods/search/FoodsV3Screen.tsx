import { OfflineBanner } from '@/common/OfflineBanner'
import { Screen } from '@/ui'
import { AgeNotice } from './AgeNotice'
import { FoodsHeaderV3 } from './FoodsHeaderV3'
import { FoodsTabProvider } from './FoodsTabContext'
import { SearchResults } from './SearchResults'
import { useTabVisits } from './useTabVisits'

export function FoodsV3Screen() {
  useTabVisits()
  return (
    <FoodsTabProvider>
      <Screen statusBarStyle="light">
        <FoodsHeaderV3 />
        <OfflineBanner />
        <SearchResults />
      </Screen>
      <AgeNotice />
    </FoodsTabProvider>
  )
}
