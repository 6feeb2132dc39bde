import { useEffect } from 'react'
import { foodSearch } from '@/content/state'
import { identifyUser } from '@/core/reports'
import { trackerApi } from '@/core/rest'
import { setIdentified } from '@/core/session'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { ErrorHandler } from '@/ui'

/** While the tabs show: the baby's logs are loaded once that keeps nobody waiting, and the analytics services learn who the parent is, once. */
export function useRefreshUserData(isDrawn: boolean): void {
  const dispatch = useAppDispatch()
  const { email, id, identified } = useAppSelector((state) => state.user)
  // Without reading them, so that new logs don't draw the tabs again.
  trackerApi.endpoints.getLogsForBaby.useQuerySubscription(useAppSelector(selectActiveBabyId), { skip: !isDrawn })

  useEffect(() => {
    dispatch(foodSearch.setShowSuggestions(false))
    if (!email || !id || identified) return
    identifyUser({ email: email.toLowerCase(), id }).catch((error) => ErrorHandler({ error, hideAlert: true }))
    dispatch(setIdentified(true))
  }, [dispatch, email, id, identified])
}
