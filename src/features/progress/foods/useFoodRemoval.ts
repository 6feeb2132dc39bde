import { useCallback, useState } from 'react'
import { foodsTriedApi, type TriedFood, useDeleteFoodMutation } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'

/** Takes a food out of the baby's record, with all its logs. */
export function useFoodRemoval() {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const [deleteFood] = useDeleteFoodMutation()
  const [deletingId, setDeletingId] = useState<string>()

  /** Answers whether it is gone. */
  const remove = useCallback(
    async ({ sys }: TriedFood): Promise<boolean> => {
      setDeletingId(sys.id)
      const { error } = await deleteFood({ babyId, foodId: sys.id })
      if (!error) {
        // The new list is on its way; the food is gone even if that doesn't arrive.
        dispatch(
          foodsTriedApi.util.updateQueryData('getFoodsTried', { babyId }, ({ foodsByStages }) => {
            for (const stage of foodsByStages) stage.foods = stage.foods.filter((food) => food.sys.id !== sys.id)
          }),
        )
      }
      setDeletingId(undefined)
      return !error
    },
    [babyId, deleteFood, dispatch],
  )

  return { deletingId, remove }
}
