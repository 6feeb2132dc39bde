/*
 * Stacks the parts of the home that follow the day. The foods and the recent meals fetch for
 * themselves, while the tip and the reading sections share the one feed asked for here.
 */
import { useGetDailyQuery } from '@/core/rest'
import { Loading } from '@/ui'
import { DailySections } from './DailySections'
import { A_DAY_OPEN } from './pollingInterval'
import { RecentMealsSection } from './RecentMealsSection'
import { SuggestedFoodsCarousel } from './SuggestedFoodsCarousel'
import { TipOfTheDay } from './TipOfTheDay'

/** What lies below the chapter. Each section comes when it has something to show. */
export function Daily({ babyId }: { babyId: string }) {
  // isLoading is true only for the first load, so the hourly polling doesn't bring the spinner
  // back over a feed already on show.
  const { currentData: feed, isLoading } = useGetDailyQuery({ babyId }, A_DAY_OPEN)
  return (
    <>
      <SuggestedFoodsCarousel />
      <RecentMealsSection babyId={babyId} />
      {isLoading && <Loading />}
      {feed?.tip && <TipOfTheDay tip={feed.tip} />}
      {feed && <DailySections feed={feed} />}
    </>
  )
}
