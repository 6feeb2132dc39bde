import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { migratedFromGuideSelector } from '@/common/chapters'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { known, useGetCurrentOrvantaItemQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { RefreshControl, Screen, useDrawnLater } from '@/ui'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { AeroHomeBannerDisplay } from '../alert/AeroHomeBannerDisplay'
import { useHomeRefresh } from '../useHomeRefresh'
import { OrvantaChapterCard } from './chapter/OrvantaChapterCard'
import { useCompletionCheck } from './chapter/useCompletionCheck'

const Daily = whenNeeded(async () => (await import('./daily/Daily')).Daily)
const MigrateFromGuide = whenNeeded(async () => (await import('./MigrateFromGuide')).MigrateFromGuide)

/** What another parent, or another day, may have changed since. */
const SHOWN = [
  'OrvantaCurrentItem',
  'OrvantaDaily',
  'OrvantaNextItem',
  'OrvantaRecentMeals',
  'FoodOfTheDay',
  'StagesSkills',
  'Milestones',
  'Tracked',
  'Baby',
] as const

/** The home of a baby on the older experience. What was opened or begun for one baby ends with the change to another. */
export function HomeLegacyContent() {
  const babyId = useAppSelector(selectActiveBabyId)
  return <HomeOfBaby key={babyId} babyId={babyId} />
}

function HomeOfBaby({ babyId }: { babyId: string }) {
  const answer = useGetCurrentOrvantaItemQuery({ babyId }, { refetchOnMountOrArgChange: true })
  const [openedAt] = useState(() => Date.now())
  const chapter = known(answer)
  // The question stays until its sheet has closed.
  const [wasMigrated] = useState(useAppSelector(migratedFromGuideSelector))
  const [isRefreshing, refresh] = useHomeRefresh(SHOWN)
  const hasRest = useDrawnLater(chapter.state !== 'loading', false)
  useLanguage()

  // What the phone remembers of the chapter shows at once, but nothing is decided by it.
  const isCertain = !answer.isFetching && !answer.error && (answer.fulfilledTimeStamp ?? 0) >= openedAt
  const current = (isCertain && answer.currentData) || undefined
  useCompletionCheck(current)
  const [answered, setAnswered] = useState(current)
  if (current && current !== answered) setAnswered(current)

  return (
    <Screen
      variant="scroll"
      statusBarStyle="light"
      contentContainerStyle={styles.page}
      ScrollViewProps={{
        showsVerticalScrollIndicator: false,
        refreshControl: <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />,
      }}
    >
      {!wasMigrated && <MigrateFromGuide babyId={babyId} chapter={current} />}
      {chapter.state === 'known' && <ReactionsNotKnown />}
      <AeroHomeBannerDisplay />
      <OrvantaChapterCard babyId={babyId} chapter={chapter} answered={answered} />
      {hasRest && <Daily babyId={babyId} />}
    </Screen>
  )
}

const styles = StyleSheet.create({ page: { gap: 40, paddingBottom: 40 } })
