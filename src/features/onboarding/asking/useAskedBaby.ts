import { useState } from 'react'
import { landOnTabs } from '@/core/navigation'
import { useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'

/** The baby that the calling screen was opened for. Its answers must never land with another one. */
export function useAskedBaby() {
  const activeId = useAppSelector(selectActiveBabyId)
  const [babyId, setBabyId] = useState(activeId)
  if (!babyId && activeId) setBabyId(activeId)
  const { currentData: baby } = useGetBabyQuery(babyId)

  /** Asked right before something is saved. Once another baby is active, the screen gives way to the tabs. */
  const isStillAsked = (): boolean => {
    const isActive = selectActiveBabyId(store.getState()) === babyId
    if (!isActive) landOnTabs()
    return isActive && babyId !== ''
  }
  return { babyId, baby, babyName: baby?.name || 'baby', isStillAsked }
}
