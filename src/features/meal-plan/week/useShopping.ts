/*
 * Keeps the parent's choice of meals to shop for and sends it to the shopping list. An undefined
 * choice means that nobody is choosing, while an empty list is a choice without meals. The choice
 * ends when the page loses focus, so one that has to survive a way back is also kept in a variable
 * outside the hook, from which a newly mounted page starts.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useMemo, useState } from 'react'
import { useReactions } from '@/common/reactions/answer'
import { navigate, Routes } from '@/core/navigation'
import type { MealPlanRecipe } from '@/core/rest'
import { translate } from '@/i18n'
import { afterPress, chosenMeal } from '@/model/allergens'
import type { ShoppingListSelectedItem } from '@/model/shopping'
import { CustomToast } from '@/ui'
import { useAddToShoppingList } from '../adding/useAddToShoppingList'

export type ToList = (toastMessage: string) => void

type Items = readonly ShoppingListSelectedItem[]

const NOTHING: Items = []

/** For the plan that a way back opens: the one that held the choice may be gone. */
let unsent: Items | undefined

/** The meals that are to be shopped for, while the parent chooses them. */
export function useShopping(skillId?: string, onDone?: ToList) {
  const [items, setItems] = useState<Items | undefined>(() => unsent)
  const reactions = useReactions()
  const begin = useCallback((meals: readonly MealPlanRecipe[]) => setItems(meals.map(chosenMeal)), [])
  const end = useCallback(() => setItems(undefined), [])
  // A press outside of choosing changes nothing, since undefined stays undefined.
  const toggle = useCallback(
    (meal: MealPlanRecipe) => setItems((all) => all && afterPress(all, chosenMeal(meal), reactions)),
    [reactions],
  )
  useFocusEffect(
    useCallback(() => {
      // The kept choice has done its work once a page has focus; left there, it would turn up
      // again in the next page that mounts.
      unsent = undefined
      return end
    }, [end]),
  )

  const refusal = translate('tastara.mealPlanWeek.addToShoppingListError')
  const { left, leftOut, isSaving, add, isInSight } = useAddToShoppingList({
    refusal,
    items: items ?? NOTHING,
    skillId,
    comeBack() {
      // Both are needed: the variable serves a page that mounts anew, the state one that is still
      // mounted but lost its choice with the focus.
      unsent = items
      setItems(items)
      navigate(Routes.shoppingMealPlan, { initialTab: 'mealPlan' })
    },
    messageOf: (count) =>
      translate('tastara.mealPlanWeek.addToShoppingListSuccess', { count, plural: count > 1 ? 's' : '' }),
    onAdded(message) {
      end()
      onDone?.(message)
    },
  })
  const send = async () => {
    // The meals stay chosen for another try.
    if (!(await add()) && isInSight()) CustomToast.show({ type: 'error', message: refusal })
  }
  const chosen = useMemo(() => items && left.map(({ id }) => id), [items, left])
  return { chosen, leftOut, begin, toggle, end, isSending: isSaving, send }
}
