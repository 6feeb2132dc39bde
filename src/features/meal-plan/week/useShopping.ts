import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { navigate, Routes } from '@/core/navigation'
import { translate } from '@/i18n'
import { toggled } from '@/model/toggled'
import { CustomToast } from '@/ui'
import { useAddToShoppingList } from '../adding/useAddToShoppingList'

export type ToList = (toastMessage: string) => void

const NOTHING: readonly string[] = []

/** For the plan that a way back opens: the one that held the choice may be gone. */
let unsent: readonly string[] | undefined

/** The meals that are to be shopped for, while the parent chooses them. */
export function useShopping(skillID = '', onDone?: ToList) {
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
  const { isSaving, add, isInSight } = useAddToShoppingList({
    refusal,
    chosen: chosen ?? NOTHING,
    comeBack() {
      unsent = chosen
      setChosen(chosen)
      const params = { initialTab: 'mealPlan' } as const
      navigate(Routes.tabs, { screen: Routes.home, params: { screen: Routes.shoppingMealPlan, params } })
    },
    messageOf: (count) =>
      translate('tastara.mealPlanWeek.addToShoppingListSuccess', { count, plural: count > 1 ? 's' : '' }),
    onAdded(message) {
      end()
      onDone?.(message)
    },
  })
  const send = async () => {
    if (!chosen?.length) return
    const isStored = await add({ recipes: chosen.map((recipeID) => ({ recipeID, skillID })) })
    // The meals stay chosen for another try.
    if (!isStored && isInSight()) CustomToast.show({ type: 'error', message: refusal })
  }
  return { chosen, begin: setChosen, toggle, end, isSending: isSaving, send }
}
