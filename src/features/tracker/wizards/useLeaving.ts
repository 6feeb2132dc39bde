import { useEffect } from 'react'
import { isOpen, type RouteId } from '@/core/navigation'
import { type RootState, store } from '@/core/store'
import { forgetRefusal, stateOfSave } from '@/ui'
import type { BegunLog } from './begun'
import { leaveParts } from './parts'

interface Pages {
  of: (state: RootState) => BegunLog
  first: RouteId
  last: RouteId
}

/**
 * For each page of a wizard. The next log begins on a new one, so that a refused log is out of reach once the last of
 * them is closed: the parent finds it among the unsaved.
 */
export function useLeaving({ of, first, last }: Pages) {
  useEffect(
    () => () => {
      const { id } = of(store.getState())
      if (stateOfSave(id) !== 'refused' || isOpen(first, last)) return
      forgetRefusal(id)
      leaveParts(id)
    },
    [of, first, last],
  )
}
