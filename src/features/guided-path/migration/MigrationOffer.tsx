import { useEffect } from 'react'
import { automaticOffer } from '@/common/migration/automaticOffer'
import { apiSlice, EXPERIENCE_TAGS, useGetMigrationEligibilityQuery, useOrvantaVersion } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { refreshExperience } from './refreshExperience'

const SwitchOffer = whenNeeded(async () => (await import('./SwitchOffer')).SwitchOffer)

/** Beside the tabs: offers the current experience to a baby on the older one, and follows a move by the service. */
export const MigrationOffer = () => {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const isOlder = useOrvantaVersion() === 'v2'
  const { data } = useGetMigrationEligibilityQuery()
  const isOffered = data?.shouldShowCTA === true
  const hasMoved = data?.migrationAction === 'auto' && data.autoMigrationResult?.success === true

  useEffect(() => {
    if (!isOffered) automaticOffer.reset()
  }, [isOffered])

  useEffect(() => {
    if (!hasMoved) return
    dispatch(apiSlice.util.invalidateTags([...EXPERIENCE_TAGS]))
    // What fails here is asked for again when a screen needs it.
    refreshExperience(dispatch, babyId).catch(() => {})
  }, [dispatch, hasMoved, babyId])

  return isOffered && isOlder ? <SwitchOffer /> : null
}
