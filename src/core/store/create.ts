import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit'
import { persistReducer, persistStore } from 'redux-persist'
import { authListener, authReducer, babiesReducer, handleLogout, userReducer } from '@/account/state'
import {
  cachedSearchApi,
  cardsByIdReducer,
  exploreArticlesSearchReducer,
  exploreCoursesSearchReducer,
  exploreFoodsSearchReducer,
  exploreGuidesSearchReducer,
  exploreMealsSearchReducer,
  exploreUniversalSearchReducer,
  recipesSearchReducer,
  searchReducer,
} from '@/content/state'
import { openErrorAuth } from '@/core/navigation/errorAuth'
import { apiSlice } from '@/core/rest'
import { provideEndSession } from '@/core/rest/session'
import { bookmarksMiddleware } from '@/features/foods/state'
import { commonAllergensReducer, guideReducer, orvantaReducer, stagesReducer } from '@/features/guided-path/state'
import {
  editReactionReducer,
  logRecipeReducer,
  trackerAnalyticsMiddleware,
  trackerFoodLogReducer,
  trackerMealLogReducer,
  trackerNoteLogReducer,
  trackerReducer,
} from '@/features/logging/state'
import { shoppingListCheckedReducer } from '@/features/meal-plan/state'
import { onboardingV3Reducer, readinessQuizReducer } from '@/features/onboarding/state'
import { milestonesReducer } from '@/features/progress/state'
import { mealsTabReducer } from '@/features/recipes/state'
import { i18n } from '@/i18n'
import { declareLanguage } from '@/platform'
import { provideStore } from './access'
import { babyLifecycleMiddleware } from './babyLifecycle'
import { devModeReducer } from './devMode'
import {
  authPersistence,
  devModePersistence,
  guidePersistence,
  orvantaPersistence,
  rootPersistence,
} from './persistence/config'
import { providePersistor } from './persistor'
import { selectedLanguageSelector, settingsReducer } from './settings/slice'
import { uiReducer } from './uiSlice'

export const rootReducer = combineReducers({
  user: userReducer,
  tracker: trackerReducer,
  search: searchReducer,
  exploreFoodsSearch: exploreFoodsSearchReducer,
  exploreGuidesSearch: exploreGuidesSearchReducer,
  exploreCoursesSearch: exploreCoursesSearchReducer,
  exploreMealsSearch: exploreMealsSearchReducer,
  exploreArticlesSearch: exploreArticlesSearchReducer,
  exploreUniversalSearch: exploreUniversalSearchReducer,
  recipesSearch: recipesSearchReducer,
  cardsById: cardsByIdReducer,
  ui: uiReducer,
  persistedSettings: settingsReducer,
  guide: persistReducer(guidePersistence, guideReducer),
  babies: babiesReducer,
  stages: stagesReducer,
  commonAllergens: commonAllergensReducer,
  milestones: milestonesReducer,
  auth: persistReducer(authPersistence, authReducer),
  orvanta: persistReducer(orvantaPersistence, orvantaReducer),
  devMode: persistReducer(devModePersistence, devModeReducer),
  shoppingListChecked: shoppingListCheckedReducer,
  logRecipe: logRecipeReducer,
  trackerFoodLog: trackerFoodLogReducer,
  trackerMealLog: trackerMealLogReducer,
  trackerNoteLog: trackerNoteLogReducer,
  editReaction: editReactionReducer,
  onboardingV3: onboardingV3Reducer,
  readinessQuiz: readinessQuizReducer,
  [apiSlice.reducerPath]: apiSlice.reducer,
  [cachedSearchApi.reducerPath]: cachedSearchApi.reducer,
  mealsTab: mealsTabReducer,
})

export type RootState = ReturnType<typeof rootReducer>

/** The first to hear of a change, so that nothing is ever drawn or labelled in the language before. */
function followLanguage(state: RootState) {
  const language = selectedLanguageSelector(state)
  if (!language || language === i18n.locale) return
  i18n.locale = language
  declareLanguage(language)
}

export function createAppStore() {
  const store = configureStore({
    reducer: persistReducer(rootPersistence, rootReducer as Reducer<RootState>),
    middleware: (defaults) =>
      defaults({ immutableCheck: false, serializableCheck: false }).concat(
        apiSlice.middleware,
        trackerAnalyticsMiddleware,
        babyLifecycleMiddleware,
        bookmarksMiddleware,
        authListener,
        cachedSearchApi.middleware,
      ),
  })
  provideStore(store)
  store.subscribe(() => followLanguage(store.getState()))
  provideEndSession((dispatch, message) => {
    dispatch(handleLogout({}))
    openErrorAuth(message)
  })
  const persistor = persistStore(store)
  providePersistor(persistor)
  return { store, persistor }
}

export type AppStore = ReturnType<typeof createAppStore>['store']
export type AppDispatch = AppStore['dispatch']
