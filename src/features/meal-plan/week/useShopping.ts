import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { translate } from '@/i18n'
import { toggled } from '@/model/toggled'
import { useBusy } from '@/ui'
import { useAddToShoppingList } from '../adding/useAddToShoppingList'

export type ToList = (toastMessage: string, toastType: 'success' | 'error') => void

/** The meals that are to be shopped for, while the parent chooses them. */
export function useShopping(skillID = '', onDone?: ToList) {
  const add = useAddToShoppingList()
  const [chosen, setChosen] = useState<readonly string[]>()
  const end = useCallback(() => setChosen(undefined), [])
  const toggle = useCallback((id: string) => setChosen((ids) => ids && toggled(ids, id)), [])
  useFocusEffect(useCallback(() => end, [end]))

  const [isSending, send] = useBusy(async () => {
    if (!chosen?.length) return
    const count = await add({ recipes: chosen.map((recipeID) => ({ recipeID, skillID })) })
    if (count === undefined) return onDone?.(translate('tastara.mealPlanWeek.addToShoppingListError'), 'error')
    end()
    const plural = count > 1 ? 's' : ''
    onDone?.(translate('tastara.mealPlanWeek.addToShoppingListSuccess', { count, plural }), 'success')
  })
  return { chosen, begin: setChosen, toggle, end, isSending, send }
}
