import { useEffect } from 'react'
import { useWhileSeen } from '@/core/navigation'
import { renewPath } from '@/core/rest'
import { store } from '@/core/store'

/** Small beside the age that `renewPath` allows, so that no answer gets much older. */
const LOOK_AGAIN = 5000

/**
 * For a page that proposes meals and stays open: what the other parent logs, reports or plans shows there without a touch.
 */
export const useLivePath = (): void =>
  useWhileSeen(() => {
    if (!store.getState().ui.isOffline) store.dispatch(renewPath())
  }, LOOK_AGAIN)

const A_MOMENT = 3000

/** The same for what opens to choose meals or foods from: the other parent may have logged a reaction a moment ago. */
export function useFreshPath(): void {
  useEffect(() => {
    store.dispatch(renewPath(A_MOMENT))
  }, [])
  useLivePath()
}
