/*
 * Shows MealPlanWeek with shopping offered, starting at the current week and without a skill.
 */
import { MealPlanWeek } from './MealPlanWeek'
import type { ToList } from './useShopping'

export const MealPlanTab = ({ onNavigateToShoppingList }: { onNavigateToShoppingList: ToList }) => (
  <MealPlanWeek isTab onNavigateToShoppingList={onNavigateToShoppingList} />
)
