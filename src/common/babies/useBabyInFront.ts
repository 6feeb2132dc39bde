import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { setActiveBabyId } from '@/core/session'
import { selectActiveBabyId, store } from '@/core/store'

/**
 * For a page that belongs to one baby: a message may have led to another one, whose allergies would be marked there when
 * the parent comes back.
 */
export function useBabyInFront(babyId: string | null): void {
  useFocusEffect(
    useCallback(() => {
      if (babyId && babyId !== selectActiveBabyId(store.getState())) store.dispatch(setActiveBabyId(babyId))
    }, [babyId]),
  )
}
