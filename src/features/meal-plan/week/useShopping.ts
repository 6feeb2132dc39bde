import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { forBaby } from '@/common/babies'
import { navigate, Routes } from '@/core/navigation'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { toggled } from '@/model/toggled'
import { CustomToast, useSave } from '@/ui'
import { useAddToShoppingList } from '../adding/useAddToShoppingList'

export type ToList = (toastMessage: string) => void

/** For the plan that a way back opens: the one that held the choice may be gone. */
let unsent: readonly string[] | undefined

/** The meals that are to be shopped for, while the parent chooses them. */
export function useShopping(skillID = '', onDone?: ToList) {
  const add = useAddToShoppingList()
  const babyId = useAppSelector(selectActiveBabyId)
  const [chosen, setChosen] = useState(() => unsent)
  const end = useCallback(() => setChosen(undefined), [])
  const toggle = useCallback((id: string) => setChosen((ids) => ids && toggled(ids, id)), [])
  useFocusEffect(
    useCallback(() => {
      unsent = undefined
      return end
    }, [end]),
  )

  const refusal = translate('tastara.mealPlanWeek.addToShoppingListError')
  const { isSaving, save, isInSight } = useSave(refusal, {
    name: `meals to shop for, ${babyId}: ${chosen}`,
    comeBack: forBaby(babyId, () => {
      unsent = chosen
      setChosen(chosen)
      const params = { initialTab: 'mealPlan' } as const
      navigate(Routes.tabs, { screen: Routes.home, params: { screen: Routes.shoppingMealPlan, params } })
    }),
  })
  const send = async () => {
    if (!chosen?.length) return
    let count = 0
    const isStored = await save(async () => {
      const added = await add({ recipes: chosen.map((recipeID) => ({ recipeID, skillID })) })
      count = added ?? 0
      return added !== undefined
    })
    // The meals stay chosen for another try.
    if (!isStored) return void (isInSight() && CustomToast.show({ type: 'error', message: refusal }))
    const plural = count > 1 ? 's' : ''
    const message = translate('tastara.mealPlanWeek.addToShoppingListSuccess', { count, plural })
    if (!isInSight()) return void CustomToast.show({ message })
    end()
    onDone?.(message)
  }
  return { chosen, begin: setChosen, toggle, end, isSending: isSaving, send }
}
