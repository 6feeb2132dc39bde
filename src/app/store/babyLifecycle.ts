import { isAnyOf, isRejectedWithValue, type Middleware, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit'
import { leavePagesOfBaby } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { askNow, babiesApi, forgetOtherBabies, stagesApi } from '@/core/rest'
import { setActiveBabyId } from '@/core/session'
import { type RootState, selectActiveBabyId } from '@/core/store'

const { getBabies, getBabiesData, deleteBaby } = babiesApi.endpoints

const isListAskedFor = isAnyOf(getBabies.matchPending, getBabiesData.matchPending)
const isListThere = isAnyOf(getBabies.matchFulfilled, getBabiesData.matchFulfilled)

type Argument = string | { babyId?: string; id?: string } | undefined

/** The service doesn't know the baby, or something of it. */
const isUnknown = (action: unknown, baby: string): boolean => {
  if (!isRejectedWithValue(action) || (action.payload as { status?: unknown }).status !== 404) return false
  const argument = (action.meta.arg as { originalArgs?: Argument }).originalArgs
  return baby === (typeof argument === 'object' ? (argument.babyId ?? argument.id) : argument)
}

const cachedBabies = (state: RootState): string[] => getBabies.select()(state).data ?? []

/**
 * Keeps the active baby one of the account's: a new baby becomes active, and when the active one goes, here or on
 * another phone, another takes its place. All before the action itself lands, so that no screen sees the gap.
 */
export const babyLifecycleMiddleware: Middleware<object, RootState, ThunkDispatch<RootState, unknown, UnknownAction>> =
  ({ dispatch, getState }) =>
  (next) => {
    /** Requests for the list that began since the active baby became it; older answers may not know it yet. */
    const newerThanActive = new Set<string>()

    const checkAgainst = (babies: string[]) => {
      const [first] = babies
      if (!first) return
      const active = selectActiveBabyId(getState())
      if (active && !babies.includes(active)) dispatch(setActiveBabyId(first))
      dispatch(forgetOtherBabies(babies))
    }

    const takeOut = (deleted: string) => {
      const [other] = cachedBabies(getState()).filter((id) => id !== deleted)
      if (other) dispatch(setActiveBabyId(other))
      // Nobody may choose it any more, even if the list can't be asked for again.
      dispatch(babiesApi.util.updateQueryData('getBabies', undefined, (ids) => ids.filter((id) => id !== deleted)))
      dispatch(
        babiesApi.util.updateQueryData('getBabiesData', undefined, (babies) =>
          babies.filter(({ id }) => id !== deleted),
        ),
      )
    }

    return (action) => {
      if (setActiveBabyId.match(action)) {
        newerThanActive.clear()
        if (action.payload !== selectActiveBabyId(getState())) leavePagesOfBaby()
      } else if (isListAskedFor(action)) newerThanActive.add(action.meta.requestId)
      else if (isListThere(action)) {
        const babies = action.payload.map((baby) => (typeof baby === 'string' ? baby : baby.id))
        if (newerThanActive.delete(action.meta.requestId)) checkAgainst(babies)
      } else if (stagesApi.endpoints.createBabyV3.matchFulfilled(action) && action.payload.id) {
        dispatch(setActiveBabyId(action.payload.id))
        trackPostHog(POSTHOG_EVENTS.babyAdded, {
          babyId: action.payload.id,
          babyName: action.meta.arg.originalArgs.name ?? '',
          countOfBabies: cachedBabies(getState()).length + 1,
        })
      } else if (deleteBaby.matchFulfilled(action)) takeOut(action.meta.arg.originalArgs)
      else if (isUnknown(action, selectActiveBabyId(getState()))) {
        dispatch(askNow(getBabies, undefined))
      }
      return next(action)
    }
  }
