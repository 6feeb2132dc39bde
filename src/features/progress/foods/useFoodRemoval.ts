import { useCallback, useState } from 'react'
import { type TriedFood, useDeleteFoodMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'

/** Takes a food out of the baby's record, with all its logs. */
export function useFoodRemoval() {
  const babyId = useAppSelector(selectActiveBabyId)
  const [deleteFood] = useDeleteFoodMutation()
  const [deletingId, setDeletingId] = useState<string>()

  /** Answers whether it is gone. */
  const remove = useCallback(
    async ({ sys }: TriedFood): Promise<boolean> => {
      setDeletingId(sys.id)
      const { error } = await deleteFood({ babyId, foodId: sys.id })
      setDeletingId(undefined)
      return !error
    },
    [babyId, deleteFood],
  )

  return { deletingId, remove }
}
