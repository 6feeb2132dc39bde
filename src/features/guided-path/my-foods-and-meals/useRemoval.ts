import { useCallback, useRef, useState } from 'react'
import { stagesApi } from '@/core/rest'
import { store } from '@/core/store'

/** Waits until the list is there without what has gone. */
const listIsRenewed = (babyId: string) =>
  store.dispatch(stagesApi.util.getRunningQueryThunk('getCurrentSkills', { babyId }))

/** One removal at a time; a second press meanwhile does nothing. `removing` names what is about to go. */
export function useRemoval(babyId: string) {
  const isBusy = useRef(false)
  const [removing, setRemoving] = useState<string>()

  const remove = useCallback(
    async (id: string, work: () => Promise<boolean>): Promise<boolean | undefined> => {
      if (isBusy.current) return undefined
      isBusy.current = true
      setRemoving(id)
      const isGone = await work()
      if (isGone) await listIsRenewed(babyId)
      isBusy.current = false
      setRemoving(undefined)
      return isGone
    },
    [babyId],
  )
  return { removing, remove }
}
