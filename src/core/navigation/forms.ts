import { navigationRef } from './navigate'
import { type RouteId, Routes } from './routes'
import { FLOWS, STACKS } from './stacks'

const FORMS: ReadonlySet<string> = new Set<RouteId>([
  ...STACKS.auth,
  ...STACKS.foodsSelection,
  ...FLOWS,
  Routes.trackFoodAdd,
  Routes.trackFoodAddQuick,
  Routes.trackFoodUpdate,
  Routes.trackAllFoodsInRecipe,
  Routes.reactionsModal,
  Routes.shoppingListSearch,
  Routes.shoppingListQuantities,
  Routes.profileUpdate,
  Routes.passwordUpdate,
  Routes.babyCreate,
  Routes.babyUpdate,
  Routes.deleteAccount,
  Routes.onboardingQuestion,
  Routes.onboardingQuestion2,
  Routes.onboardingDietary,
  Routes.skillAllergens,
  Routes.recipesAddToListModal,
  'RecipesAddNewListModal',
  'FiltersModal',
  'RecipesFilterModal',
  'RecipesFilterModalV3',
  'SortModalAllergens',
  'LanguageModal',
])

/** Whether the parent fills in, chooses or answers something on the page in front: nothing comes up over it by itself. */
export const isFormInFront = (): boolean =>
  navigationRef.isReady() && FORMS.has(navigationRef.getCurrentRoute()?.name ?? '')
