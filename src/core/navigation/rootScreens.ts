/*
 * Lists screens as pairs of route name and component, in three groups, for navigators to register.
 * `toCome` turns bare route names into entries that render `PlainScreen`, so a route can be
 * registered and opened before it has a component of its own. The other entries carry a real one,
 * taken from a feature's `screens` or loaded through `lazyScreen`.
 */
import { screens as foods } from '@/features/foods/screens'
import { screens as guidedPath } from '@/features/guided-path/screens'
import { screens as language } from '@/i18n/screens'
import { lazyScreen } from './lazyScreen'
import { Routes } from './routes'
import { type NamedScreen, toCome } from './toCome'

export const pages: NamedScreen[] = toCome(Routes.article, Routes.guideDetails, Routes.guideTopicComponent)

/**
 * The `import()` calls sit inside functions, so `lazyScreen` decides when a module loads; `then`
 * picks the named export out.
 */
export const modals: NamedScreen[] = [
  {
    name: 'TermsModal',
    component: lazyScreen(() => import('./screens/TermsModal').then((module) => module.TermsModal)),
  },
  { name: 'FiltersModal', component: foods.FiltersModal },
  ...toCome('RecipesFilterModal', 'RecipesAddNewListModal'),
  ...toCome(Routes.recipesAddToListModal, 'SortModalAllergens', Routes.reactionsModal),
  {
    name: Routes.whatsNew,
    component: lazyScreen(() => import('./screens/WhatsNewScreen').then((module) => module.WhatsNewScreen)),
  },
  { name: 'LanguageModal', component: language.LanguageModal },
  ...toCome('RecipesFilterModalV3'),
]

/**
 * A route that gets its own entry must leave the `toCome` list: React Navigation refuses two
 * screens of one name in a navigator.
 */
export const flows: NamedScreen[] = [
  ...toCome(
    Routes.orvantaCompletedItem,
    Routes.orvantaIntroducedCompleted,
    Routes.V3OrvantaIntroducedCompleted,
    Routes.recipes,
    Routes.selectDate,
    Routes.selectFoods,
    Routes.trackerPreview,
    Routes.trackerSelectDateV3,
    Routes.trackerSelectFoodsV3,
    Routes.trackerConfirmFoodsV3,
    Routes.trackerSelectDateMealV3,
    Routes.trackerSelectMealsV3,
    Routes.trackerConfirmMealV3,
    Routes.trackerSelectDateNoteV3,
    Routes.trackerAddNoteV3,
    Routes.readinessQuizSummary,
    Routes.recipeAllergenReaction,
    Routes.foodsSelection,
    Routes.myFoodsAndMeals,
  ),
  { name: Routes.migrationLoading, component: guidedPath.migrationLoading },
]
