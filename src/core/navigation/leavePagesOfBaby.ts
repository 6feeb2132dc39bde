import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import { navigationRef } from './navigate'
import type { RecipeDetailsParams } from './params'
import { type RouteId, Routes } from './routes'

/** What a meal was in the path or plan from which it was opened. */
const PLACE_IN_PATH = {
  fromMealPlan: undefined,
  weekId: undefined,
  isOrvanta: undefined,
  orvantaV3: undefined,
  skillId: undefined,
  isFromCompletedSkill: undefined,
} satisfies Partial<RecipeDetailsParams>

const leave = StackActions.pop()
const forget = CommonActions.setParams(PLACE_IN_PATH)

/** Pages about the path, the plan and the progress of the baby for whom they were opened. */
const OF_ONE_BABY: { readonly [Route in RouteId]?: NavigationAction } = {
  [Routes.foodsSelection]: leave,
  [Routes.skillAllergens]: leave,
  [Routes.myFoodsAndMeals]: leave,
  [Routes.shoppingMealPlan]: leave,
  [Routes.mealPlanExploreMoreMeals]: leave,
  [Routes.shoppingListSearch]: leave,
  [Routes.shoppingListQuantities]: leave,
  [Routes.progress]: leave,
  [Routes.triedFoods]: leave,
  [Routes.mealsCooked]: leave,
  [Routes.allergensIntroduced]: leave,
  [Routes.allergensV3]: leave,
  [Routes.orvantaCompletedItem]: leave,
  [Routes.orvantaIntroducedCompleted]: leave,
  [Routes.V3OrvantaIntroducedCompleted]: leave,
  [Routes.recipeDetails]: forget,
  [Routes.foodRecipeDetails]: forget,
}

const actionsFor = ({ key: target, routes }: NavigationState | PartialState<NavigationState>): NavigationAction[] =>
  routes.flatMap(({ key: source, name, state }) => {
    const action = OF_ONE_BABY[name as RouteId]
    if (action) return source && target ? [{ ...action, source, target }] : []
    return state ? actionsFor(state) : []
  })

/**
 * For the moment in which another baby takes the place of the active one, which can happen on a food or a meal above
 * such pages. Going back must not lead to them: what was chosen there would be saved for the wrong baby, and the new one
 * may be on the other experience. The meal on show stays, but is none of the new baby's path.
 */
export function leavePagesOfBaby(): void {
  const state = navigationRef.isReady() && navigationRef.getRootState()
  for (const action of state ? actionsFor(state) : []) navigationRef.dispatch(action)
}
