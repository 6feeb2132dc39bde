import { type RouteId, Routes } from '../routes'
import type { ScrollArea } from './scroll'

const WITHOUT_BAR: readonly (RouteId | undefined)[] = [
  Routes.babyCreate,
  Routes.onboardingSuccess,
  Routes.skillAllergens,
  Routes.shoppingMealPlan,
  Routes.progress,
  Routes.allergensV3,
  Routes.triedFoods,
  Routes.mealsCooked,
  Routes.milestones,
  Routes.allergensIntroduced,
  Routes.libraryCategoryDetail,
  Routes.mealPlanExploreMoreMeals,
  Routes.onboardingQuestion,
  Routes.onboardingQuestion2,
  Routes.onboardingDietary,
]

const WITHOUT_HEADER_CONTENT: readonly (RouteId | undefined)[] = [
  Routes.babyCreate,
  Routes.onboardingSuccess,
  Routes.shoppingMealPlan,
  Routes.shoppingListSearch,
  Routes.progress,
  Routes.allergensV3,
  Routes.triedFoods,
  Routes.mealsCooked,
  Routes.milestones,
  Routes.allergensIntroduced,
  Routes.readinessQuizArticles,
  Routes.libraryCategoryDetail,
  Routes.mealPlanExploreMoreMeals,
  Routes.exploreFoodResults,
  Routes.exploreGuideResults,
  Routes.exploreCourseResults,
  Routes.exploreMealResults,
  Routes.exploreArticleResults,
  Routes.myFoodsAndMeals,
]

/** `focused` is the focused screen of the tab's own stack, undefined before the stack has a state. */
export const isTabBarHidden = (focused: string | undefined) => WITHOUT_BAR.includes(focused as RouteId)

/** What decides about the header of a tab: the scroll offset of an area, or the focused screen alone. */
export function headerRuleOf(tab: string, focused: string | undefined): { area: ScrollArea } | { isHidden: boolean } {
  if (tab === Routes.home && focused === Routes.tracker) return { area: Routes.foodLog }
  if (tab === Routes.library && focused === Routes.libraryCategoryDetail) return { isHidden: true }
  if (tab === Routes.library || tab === Routes.foods || tab === Routes.recipesTabs || tab === Routes.exploreTab) {
    return { area: tab }
  }
  return { isHidden: WITHOUT_HEADER_CONTENT.includes(focused as RouteId) }
}
