import { useEffect } from 'react'
import { automaticOffer } from '@/common/migration/automaticOffer'
import { useGetMigrationEligibilityQuery, useOrvantaVersion } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { refreshExperience } from './refreshExperience'

const SwitchOffer = whenNeeded(async () => (await import('./SwitchOffer')).SwitchOffer)

/** Beside the tabs: offers the current experience to a baby on the older one, and follows a move by the service. */
export const MigrationOffer = () => {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const isCurrent = useOrvantaVersion() === 'v3'
  const { data } = useGetMigrationEligibilityQuery()
  const isOffered = data?.shouldShowCTA === true
  const hasMoved = data?.migrationAction === 'auto' && data.autoMigrationResult?.success === true

  useEffect(() => {
    if (!isOffered) automaticOffer.reset()
  }, [isOffered])

  useEffect(() => {
    // What fails here is asked for again when a screen needs it.
    if (hasMoved) refreshExperience(dispatch, babyId).catch(() => {})
  }, [dispatch, hasMoved, babyId])

  return isOffered && !isCurrent ? <SwitchOffer /> : null
}
