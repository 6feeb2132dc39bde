import { apiSlice, askNow, babiesApi, trackerApi } from '@/core/rest'
import { isLoggedInSelector } from '@/core/session'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { ErrorHandler, useBusy } from '@/ui'

/** Pull to refresh: the babies and what the active one ate. The lists that other screens show follow when they are next looked at. */
export function useProfileRefresh() {
  const dispatch = useAppDispatch()
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  const babyId = useAppSelector(selectActiveBabyId)
  return useBusy(async () => {
    try {
      if (!isLoggedIn) return
      dispatch(apiSlice.util.invalidateTags(['Baby', 'Bookmarks', 'Favourites']))
      await Promise.all([
        dispatch(askNow(babiesApi.endpoints.getBabies, undefined)).unwrap(),
        babyId && dispatch(askNow(trackerApi.endpoints.getLogsForBaby, babyId)).unwrap(),
      ])
    } catch (error) {
      ErrorHandler({ error, hideAlert: true })
    }
  })
}
