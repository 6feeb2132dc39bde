import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { Routes, useParams } from '@/core/navigation'
import {
  clearPendingShowIntroSkill,
  markIntroShown,
  selectActiveBabyId,
  useAppDispatch,
  useAppSelector,
} from '@/core/store'

/** The page is to be seen before anything covers it. */
const AFTER_FOCUS = 300

/**
 * Introduces the next skill when another screen has asked for it, once for each request. A request for another baby waits
 * for that baby. `isKnown`: it is certain by now whether the baby is to begin at all.
 */
export function useIntroRequest(isKnown: boolean, introduce: () => void): void {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const ofRoute = useParams(Routes.home).showIntroSkill
  const pending = useAppSelector(({ ui }) => ui.pendingShowIntroSkill)
  const shown = useAppSelector(({ ui }) => ui.shownIntroSkillIds)

  const request = [ofRoute, pending].find((one) => one?.babyId === babyId)
  const skillKey = `${babyId}:${request?.skillId}`
  // A request in the route stays there, one in the store is taken away.
  const isOver = request !== undefined && request === ofRoute && (shown[skillKey] ?? 0) >= request.timestamp
  const hasPending = pending?.babyId === babyId

  const begin = useEffectEvent(() => {
    if (!request) return
    introduce()
    dispatch(markIntroShown({ skillKey, timestamp: request.timestamp }))
    if (hasPending) dispatch(clearPendingShowIntroSkill())
  })
  const timestamp = request?.timestamp
  useFocusEffect(
    useCallback(() => {
      if (!isKnown || timestamp === undefined) return
      if (isOver) {
        if (hasPending) dispatch(clearPendingShowIntroSkill())
        return
      }
      const timer = setTimeout(begin, AFTER_FOCUS)
      return () => clearTimeout(timer)
    }, [dispatch, isKnown, timestamp, isOver, hasPending]),
  )
}
