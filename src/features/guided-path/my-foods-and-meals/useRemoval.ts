import { useState } from 'react'
import { stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { useIsInSight, useSave } from '@/ui'

/** Waits until the list is there without what has gone. */
const listIsRenewed = (babyId: string) =>
  store.dispatch(stagesApi.util.getRunningQueryThunk('getCurrentSkills', { babyId }))

interface Removal {
  babyId: string
  refusal: string
  /** The question before it is open, and tells of a refusal. */
  isAsked: boolean
}

/** One removal at a time; a second press meanwhile does nothing. `removing` names what is about to go. */
export function useRemoval({ babyId, refusal, isAsked }: Removal) {
  const [last, setLast] = useState<string>()
  const isPageInSight = useIsInSight()
  const { isSaving, failure, save, forget } = useSave(refusal, { isInSight: () => isAsked && isPageInSight() })

  const remove = (id: string, work: () => Promise<boolean>) =>
    save(async () => {
      setLast(id)
      const isGone = await work()
      if (isGone) await listIsRenewed(babyId)
      return isGone
    })
  return { removing: isSaving ? last : undefined, failure, remove, forget }
}
