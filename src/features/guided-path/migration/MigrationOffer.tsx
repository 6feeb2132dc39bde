import { lazy, Suspense, useEffect } from 'react'
import { useOrvantaVersion } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { useGetMigrationEligibilityQuery } from './api'
import { automaticOffer } from './automaticOffer'
import { refreshExperience } from './refreshExperience'

const SwitchOffer = lazy(() => import('./SwitchOffer').then((module) => ({ default: module.SwitchOffer })))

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

  return isOffered && !isCurrent ? (
    <Suspense fallback={null}>
      <SwitchOffer />
    </Suspense>
  ) : null
}
