/*
 * Builds the app's Redux store. The feature reducers are joined into one root reducer, which
 * redux-persist wraps as a whole, while auth, devMode, guide and orvanta also carry a persistence
 * config of their own. createAppStore adds the middleware and then hands the store, the way to end
 * a session and the persistor to the modules that ask for them. The language listener is attached
 * before the saved state starts to load.
 */
import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit'
import { persistReducer, persistStore } from 'redux-persist'
import { authListener, authReducer, babiesReducer, handleLogout, resetUser, userReducer } from '@/account/state'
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

/** What one parent looked for, chose or began to write is gone when the next one signs in on the same phone. */
const ofParent =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(resetUser.match(action) ? undefined : state, action)

/**
 * A slice wrapped in ofParent gets undefined as its state on resetUser and so falls back to its
 * initial state; the others see that action like any other. For guide and orvanta the wrap sits
 * inside persistReducer, which keeps its own _persist entry next to the slice. The other way
 * round, a reset would drop that entry too, and the slice would no longer be written.
 */
export const rootReducer = combineReducers({
  user: userReducer,
  babies: babiesReducer,
  auth: persistReducer(authPersistence, authReducer),
  ui: uiReducer,
  persistedSettings: settingsReducer,
  devMode: persistReducer(devModePersistence, devModeReducer),
  cardsById: cardsByIdReducer,
  commonAllergens: commonAllergensReducer,
  [apiSlice.reducerPath]: apiSlice.reducer,
  [cachedSearchApi.reducerPath]: cachedSearchApi.reducer,

  tracker: ofParent(trackerReducer),
  search: ofParent(searchReducer),
  exploreFoodsSearch: ofParent(exploreFoodsSearchReducer),
  exploreGuidesSearch: ofParent(exploreGuidesSearchReducer),
  exploreCoursesSearch: ofParent(exploreCoursesSearchReducer),
  exploreMealsSearch: ofParent(exploreMealsSearchReducer),
  exploreArticlesSearch: ofParent(exploreArticlesSearchReducer),
  exploreUniversalSearch: ofParent(exploreUniversalSearchReducer),
  recipesSearch: ofParent(recipesSearchReducer),
  guide: persistReducer(guidePersistence, ofParent(guideReducer)),
  orvanta: persistReducer(orvantaPersistence, ofParent(orvantaReducer)),
  stages: ofParent(stagesReducer),
  milestones: ofParent(milestonesReducer),
  shoppingListChecked: ofParent(shoppingListCheckedReducer),
  logRecipe: ofParent(logRecipeReducer),
  trackerFoodLog: ofParent(trackerFoodLogReducer),
  trackerMealLog: ofParent(trackerMealLogReducer),
  trackerNoteLog: ofParent(trackerNoteLogReducer),
  editReaction: ofParent(editReactionReducer),
  onboardingV3: ofParent(onboardingV3Reducer),
  readinessQuiz: ofParent(readinessQuizReducer),
  mealsTab: ofParent(mealsTabReducer),
})

/**
 * Derived from the reducer, so a slice added above shows up in the type by itself.
 */
export type RootState = ReturnType<typeof rootReducer>

/** The first to hear of a change, so that nothing is ever drawn or labelled in the language before. */
function followLanguage(state: RootState) {
  // Null until a language is chosen, and then i18n keeps the locale it has. The comparison matters
  // because this runs after every dispatch: once 'es' is set, the next action finds 'es' on both
  // sides and stops here.
  const language = selectedLanguageSelector(state)
  if (!language || language === i18n.locale) return
  i18n.locale = language
  declareLanguage(language)
}

export function createAppStore() {
  const store = configureStore({
    reducer: persistReducer(rootPersistence, rootReducer as Reducer<RootState>),
    // The default thunk middleware stays and comes first. Both checks would walk the state in
    // development, and the serializable one would report the Date in each dev log.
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
  // Subscribed before persistStore, so a language that comes back from storage passes through here
  // as well.
  store.subscribe(() => followLanguage(store.getState()))
  // The dispatch isn't awaited: the error opens with its message while the logout may still be
  // running.
  provideEndSession((dispatch, message) => {
    dispatch(handleLogout({}))
    openErrorAuth(message)
  })
  // Loading is asynchronous, so the store returned below still holds initial values until the
  // saved state has been merged in.
  const persistor = persistStore(store)
  providePersistor(persistor)
  return { store, persistor }
}

export type AppStore = ReturnType<typeof createAppStore>['store']
/**
 * Taken from the configured store, so it accepts thunks and knows what they return.
 */
export type AppDispatch = AppStore['dispatch']
