/*
 * Gathers the Spanish sections of this folder into the single tastara object, next to a few short
 * strings that have no section of their own. Each section is imported under the name it is
 * exported with, and that name becomes its key, so a new section needs both an import and an entry
 * in the object. No text is changed on the way through.
 */
import type { tastara as english } from '../../en/tastara'
import { addFoods } from './addFoods'
import { addFoodsExploreMore } from './addFoodsExploreMore'
import { allergensScreen } from './allergensScreen'
import { chooseADay } from './chooseADay'
import { confirmMeals } from './confirmMeals'
import { confirmMealsForShoppingList } from './confirmMealsForShoppingList'
import { foodDetailsScreen } from './foodDetailsScreen'
import { homeScreen } from './homeScreen'
import { iconSection } from './iconSection'
import { markAsDoneToast } from './markAsDoneToast'
import { mealPlanExploreMoreMeals } from './mealPlanExploreMoreMeals'
import { mealPlanNonTab } from './mealPlanNonTab'
import { mealPlanTab } from './mealPlanTab'
import { mealPlanWeek } from './mealPlanWeek'
import { migration } from './migration'
import { milestones } from './milestones'
import { onboarding } from './onboarding'
import { onboardingV3 } from './onboardingV3'
import { progress } from './progress'
import { reactionScreen } from './reactionScreen'
import { reactions } from './reactions'
import { readinessQuiz } from './readinessQuiz'
import { recipeDetailsScreen } from './recipeDetailsScreen'
import { recipesDisplayAllergenSeriesActions } from './recipesDisplayAllergenSeriesActions'
import { recipesTab } from './recipesTab'
import { shoppingListQuantities } from './shoppingListQuantities'
import { shoppingListSearch } from './shoppingListSearch'
import { shoppingListTab } from './shoppingListTab'
import { skillAllergensScreen } from './skillAllergensScreen'
import { statusBadges } from './statusBadges'
import { stopIntroducingAllergenModal } from './stopIntroducingAllergenModal'
import { successScreens } from './successScreens'
import { tracker } from './tracker'
import { weekDays } from './weekDays'

/**
 * The satisfies check compares top-level keys only: leaving out weekDays, or adding a key English
 * lacks, stops compilation, but a wrong key inside a section passes this check. That is caught by
 * the section's own annotation, as in homeScreen. Unlike an annotation, satisfies also leaves the
 * object's inferred type intact, so callers still see the nested keys. The line breaks in
 * generatingMeals are deliberate layout: for Leo it shows "Preparando", "las comidas" and "de Leo"
 * on three lines.
 */
export const tastara = {
  homeScreen,
  successScreens,
  iconSection,
  progress,
  statusBadges,
  addFoods,
  addFoodsExploreMore,
  confirmMeals,
  confirmMealsForShoppingList,
  chooseADay,
  mealPlanNonTab,
  mealPlanTab,
  weekDays,
  mealPlanExploreMoreMeals,
  shoppingListTab,
  shoppingListSearch,
  shoppingListQuantities,
  mealPlanWeek,
  migration,
  milestones,
  stopIntroducingAllergenModal,
  allergensScreen,
  recipesDisplayAllergenSeriesActions,
  skillAllergensScreen,
  onboarding,
  markAsDoneToast,
  generatingMeals: 'Preparando\nlas comidas\nde {{babyName}}',
  noMealsPlannedToday: 'No hay comidas previstas para este día',
  addMealsToDay: '{{day}}: añadir comidas',
  addMealsToDayButton: 'Añadir comidas ({{day}})',
  exploreMoreMeals: 'Explorar más comidas',
  mealsAddedAcrossMultipleWeeks:
    'Tus comidas están repartidas en dos semanas. Usa las flechas junto a las fechas de arriba para cambiar de semana.',
  babyName: 'Bebé',
  recipesTab,
  recipeDetailsScreen,
  foodDetailsScreen,
  reactions,
  reactionScreen,
  tracker,
  readinessQuiz,
  onboardingV3,
} satisfies Record<keyof typeof english, object | string>
