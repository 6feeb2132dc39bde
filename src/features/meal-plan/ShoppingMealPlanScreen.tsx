/*
 * Switches between the meal plan and the shopping list, with the route's params as the one place
 * where the open tab and a waiting message are kept. Tabs and pages change them through setParams,
 * which merges, so a param that isn't named stays as it was.
 */
import { useMemo } from 'react'
import { navigate, Routes, useNavigation, useParams } from '@/core/navigation'
import { useGetShoppingListQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { Screen, Text } from '@/ui'
import { ShoppingMealPlanTabs } from './ShoppingMealPlanTabs'
import { ShoppingListTab } from './shopping/ShoppingListTab'
import { selectCheckedItems } from './state'
import { MealPlanTab } from './week/MealPlanTab'

const goHome = () => navigate(Routes.home)

/** The week's meals and what has to be bought for them. The route says which of the two shows. */
export function ShoppingMealPlanScreen() {
  // The meal plan sends its message along with the change of tab. Once shown it is set to
  // undefined, or it would still be in the params when the list is mounted again.
  const { initialTab = 'mealPlan', toastMessage, toastType } = useParams(Routes.shoppingMealPlan)
  const { setParams } = useNavigation()
  const { currentData: list } = useGetShoppingListQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const checked = useAppSelector(selectCheckedItems)
  // Leaves out what is ticked off; undefined, not empty, as long as this baby's list isn't there.
  const toBuy = useMemo(() => list?.lineShoppingList?.filter(({ id }) => !checked.includes(id)), [list, checked])

  return (
    <Screen safeAreaEdges={['bottom']} statusBarStyle="light">
      <ShoppingMealPlanTabs
        activeTab={initialTab}
        setActiveTab={(tab) => setParams({ initialTab: tab })}
        onBackPress={goHome}
        shoppingListItems={toBuy}
      />
      {initialTab === 'mealPlan' ? (
        <MealPlanTab
          onNavigateToShoppingList={(toastMessage) =>
            setParams({ initialTab: 'shoppingList', toastMessage, toastType: 'success' })
          }
        />
      ) : initialTab === 'shoppingList' ? (
        <ShoppingListTab
          toastMessage={toastMessage}
          toastType={toastType}
          onToastShown={() => setParams({ toastMessage: undefined, toastType: undefined })}
        />
      ) : (
        <Text text="Default content" />
      )}
    </Screen>
  )
}
