import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import type { ShoppingListAddBody } from '@/core/rest'
import { translate } from '@/i18n'
import { type ShoppingListSelectedItem, textOfUnit } from '@/model/shopping'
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
  const hasMeals = items.some(({ type }) => type === 'recipe')
  const { isSaving, failure, add } = useAddToShoppingList({
    refusal: translate('tastara.shoppingListQuantities.errorMessage'),
    chosen: items.map(({ id }) => id),
    comeBack: () =>
      navigate(Routes.tabs, {
        screen: Routes.home,
        params: { screen: Routes.shoppingListQuantities, params: { selectedItems: items, skillId } },
      }),
    messageOf: (count) =>
      translate(`tastara.shoppingListQuantities.${hasMeals ? 'successMealsMessage' : 'successMessage'}`, {
        count,
        plural: count > 1 ? 's' : '',
      }),
    onAdded: (toastMessage) =>
      navigate(Routes.shoppingMealPlan, { initialTab: 'shoppingList', toastMessage, toastType: 'success' }),
  })
  const addPicked = async () => {
    if (!(await add(toBody(items, skillId)))) return
    trackPostHog(POSTHOG_EVENTS.shoppingListItemsAdded, { itemNames: items.map(({ title }) => title) })
  }
  return { isAdding: isSaving, failure, addPicked }
}
