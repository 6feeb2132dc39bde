/*
 * Wraps useAddToShoppingList for picked foods and meals: it supplies the wording and the routes,
 * and reports the titles once they are stored.
 */
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate } from '@/i18n'
import type { ShoppingListSelectedItem } from '@/model/shopping'
import { useAddToShoppingList } from './useAddToShoppingList'

/** Puts what was picked on the list and shows it there. When that fails, the page stays as it is and says so. */
export function useAddPicked(items: readonly ShoppingListSelectedItem[], skillId?: string) {
  const { add, isSaving, ...adding } = useAddToShoppingList({
    refusal: translate('tastara.shoppingListQuantities.errorMessage'),
    items,
    skillId,
    comeBack: () => navigate(Routes.shoppingListQuantities, { selectedItems: items, skillId }),
    // One meal among the added things is enough for the meals message. A count of 1 gets an empty
    // plural, 2 gets 's'.
    messageOf: (count, added) => {
      const hasMeals = added.some(({ type }) => type === 'recipe')
      return translate(`tastara.shoppingListQuantities.${hasMeals ? 'successMealsMessage' : 'successMessage'}`, {
        count,
        plural: count > 1 ? 's' : '',
      })
    },
    onAdded: (toastMessage) =>
      navigate(Routes.shoppingMealPlan, { initialTab: 'shoppingList', toastMessage, toastType: 'success' }),
  })
  const addPicked = async () => {
    const added = await add()
    // Failure answers undefined, and a choice with nothing left to send answers an empty array;
    // neither is reported.
    if (!added?.length) return
    trackPostHog(POSTHOG_EVENTS.shoppingListItemsAdded, { itemNames: added.map(({ title }) => title) })
  }
  // The plain add is kept back, so callers can't store things without the report.
  return { ...adding, isAdding: isSaving, addPicked }
}
