import { forBaby } from '@/common/babies'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import type { ShoppingListAddBody } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { type ShoppingListSelectedItem, textOfUnit } from '@/model/shopping'
import { CustomToast, useSave } from '@/ui'
import { useAddToShoppingList } from './useAddToShoppingList'

function toBody(items: readonly ShoppingListSelectedItem[], skillID: string): ShoppingListAddBody {
  const amountOf = ({ quantity = '1', unit = textOfUnit('unit') }: ShoppingListSelectedItem) => ({ quantity, unit })
  const foods = items.filter(({ type }) => type === 'food')
  return {
    recipes: items.filter(({ type }) => type === 'recipe').map(({ id }) => ({ recipeID: id, skillID })),
    foods: foods
      .filter(({ isCustom }) => !isCustom)
      .map((food) => ({ id: food.id, foodID: food.id, skillID, ...amountOf(food) })),
    customItems: foods
      .filter(({ isCustom }) => isCustom)
      .map((item) => ({ id: item.id, title: item.title, skillID, ...amountOf(item) })),
  }
}

/** Puts what was picked on the list and shows it there. When that fails, the page stays as it is and says so. */
export function useAddPicked(items: readonly ShoppingListSelectedItem[], skillId = '') {
  const add = useAddToShoppingList()
  const babyId = useAppSelector(selectActiveBabyId)
  const { isSaving, failure, save, isInSight } = useSave(translate('tastara.shoppingListQuantities.errorMessage'), {
    name: `to buy for ${babyId}: ${items.map(({ id }) => id)}`,
    comeBack: forBaby(babyId, () =>
      navigate(Routes.tabs, {
        screen: Routes.home,
        params: { screen: Routes.shoppingListQuantities, params: { selectedItems: items, skillId } },
      }),
    ),
  })
  const addPicked = async () => {
    let count = 0
    const isStored = await save(async () => {
      const added = await add(toBody(items, skillId))
      count = added ?? 0
      return added !== undefined
    })
    if (!isStored) return
    trackPostHog(POSTHOG_EVENTS.shoppingListItemsAdded, { itemNames: items.map(({ title }) => title) })
    const message = items.some(({ type }) => type === 'recipe') ? 'successMealsMessage' : 'successMessage'
    const toastMessage = translate(`tastara.shoppingListQuantities.${message}`, { count, plural: count > 1 ? 's' : '' })
    if (!isInSight()) return CustomToast.show({ message: toastMessage })
    navigate(Routes.shoppingMealPlan, { initialTab: 'shoppingList', toastMessage, toastType: 'success' })
  }
  return { isAdding: isSaving, failure, addPicked }
}
