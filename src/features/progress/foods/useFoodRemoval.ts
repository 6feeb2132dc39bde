/*
 * Removes one tried food at a time, waiting for `judgedFirst` before the delete request goes out
 * and exposing the id being worked on.
 */
import { useCallback, useState } from 'react'
import { judgedFirst } from '@/common/reactions/open/judgedFirst'
import { type TriedFood, useDeleteFoodMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { Outcome } from '@/ui'

/** Takes a food out of the baby's record, with all its logs. */
export function useFoodRemoval() {
  const babyId = useAppSelector(selectActiveBabyId)
  const [deleteFood] = useDeleteFoodMutation()
  const [deletingId, setDeletingId] = useState<string>()

  const remove = useCallback(
    async ({ sys }: TriedFood): Promise<Outcome> => {
      setDeletingId(sys.id)
      const isJudged = await judgedFirst(babyId, ({ foodId }) => foodId === sys.id)
      // Only a plain `true` lets the delete run, and its outcome is then whether the answer has no
      // error. Whatever else `judgedFirst` gave is passed on unchanged.
      const outcome = isJudged === true ? !(await deleteFood({ babyId, foodId: sys.id })).error : isJudged
      setDeletingId(undefined)
      return outcome
    },
    [babyId, deleteFood],
  )

  return { deletingId, remove }
}
