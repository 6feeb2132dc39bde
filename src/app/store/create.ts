/*
 * Puts the app's store together: the reducers of the features, what is persisted, the middleware
 * and the hooks that lower layers need. Createable state falls into two groups, what belongs to
 * one parent and is wiped on resetUser, and what decides for itself. createAppStore then hands the
 * store out, follows the chosen language and starts restoring the stored state, in that order.
 */
import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit'
import { persistReducer, persistStore } from 'redux-persist'
import * as common from '@/common/state'
import { cachedSearchApi, cardsByIdReducer, reducersOfSearches } from '@/content/state'
import { apiSlice, restMiddleware, retryFailed } from '@/core/rest'
import { provideEndSession } from '@/core/rest/session'
import { authReducer, babiesReducer, resetUser, userReducer } from '@/core/session'
import { providePersistor, type RootState } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { devModeReducer } from '@/core/store/devMode'
import { selectedLanguageSelector, settingsReducer } from '@/core/store/settings/slice'
import { uiReducer } from '@/core/store/uiSlice'
import * as account from '@/features/account/state'
import * as foods from '@/features/foods/state'
import * as guidedPath from '@/features/guided-path/state'
import * as home from '@/features/home/state'
import * as mealPlan from '@/features/meal-plan/state'
import * as olderLogging from '@/features/older-logging/state'
import * as onboarding from '@/features/onboarding/state'
import * as progress from '@/features/progress/state'
import * as recipes from '@/features/recipes/state'
import * as tracker from '@/features/tracker/state'
import { i18n } from '@/i18n'
import { declareLanguage } from '@/platform'
import { openErrorAuth } from '../navigation/errorAuth'
import { babyLifecycleMiddleware } from './babyLifecycle'
import { notingWrites } from './lastWrite'
import {
  authPersistence,
  devModePersistence,
  guidePersistence,
  orvantaPersistence,
  rootPersistence,
  rootStorage,
} from './persistence/config'

/**
 * An undefined state makes a reducer start from its initial state, so the wrapped ones need no
 * case for resetUser themselves.
 */
const ofParent =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(resetUser.match(action) ? undefined : state, action)

/** What one parent looked for, chose or began to write is gone when the next one signs in on the same phone. */
const allOfParent = <Reducers extends Record<string, Reducer>>(reducers: Reducers): Reducers =>
  Object.fromEntries(Object.entries(reducers).map(([name, reducer]) => [name, ofParent(reducer)])) as Reducers

/**
 * Reducers outside allOfParent get resetUser with their state intact, and it is up to them what
 * they do with it. A new slice with a parent's own data belongs inside. Those with a
 * persistReducer of their own are stored under their own configuration, apart from the root's.
 */
export const rootReducer = combineReducers({
  user: userReducer,
  babies: babiesReducer,
  auth: persistReducer(authPersistence, authReducer),
  ui: uiReducer,
  persistedSettings: settingsReducer,
  devMode: persistReducer(devModePersistence, devModeReducer),
  cardsById: cardsByIdReducer,
  ...common.lastingReducers,
  ...guidedPath.lastingReducers,
  ...mealPlan.lastingReducers,
  guide: persistReducer(guidePersistence, guidedPath.storedReducers.guide),
  orvanta: persistReducer(orvantaPersistence, guidedPath.storedReducers.orvanta),
  [apiSlice.reducerPath]: apiSlice.reducer,
  [cachedSearchApi.reducerPath]: cachedSearchApi.reducer,
  ...allOfParent({
    ...reducersOfSearches,
    ...common.reducers,
    ...home.reducers,
    ...olderLogging.reducers,
    ...onboarding.reducers,
    ...progress.reducers,
    ...recipes.reducers,
    ...tracker.reducers,
  }),
})

type State = ReturnType<typeof rootReducer>

/**
 * Fills the RootState that the core declares, so the core can type its selectors without importing
 * this module and the features behind it.
 */
declare module '@/core/store/state' {
  interface RootState extends State {}
}

/** The first to hear of a change, so that nothing is ever drawn or labelled in the language before. */
function followLanguage(state: RootState) {
  const language = selectedLanguageSelector(state)
  // Runs after every dispatch, so it leaves at once unless a language is chosen and differs from
  // the current one.
  if (!language || language === i18n.locale) return
  i18n.locale = language
  declareLanguage(language)
}

export function createAppStore() {
  const store = configureStore({
    reducer: persistReducer<RootState>(rootPersistence, rootReducer as Reducer<RootState>),
    // Order matters: an action passes these from first to last. notingWrites stands ahead of the
    // others added here, so a write is noted before they see it. The serializable check is off,
    // which also lets redux-persist send actions that carry functions.
    middleware: (defaults) =>
      defaults({ immutableCheck: false, serializableCheck: false }).concat(
        notingWrites,
        ...restMiddleware,
        ...common.middleware,
        ...tracker.middleware,
        babyLifecycleMiddleware,
        ...foods.middleware,
        ...account.middleware,
        cachedSearchApi.middleware,
        retryFailed(cachedSearchApi),
      ),
  })
  provideStore(store)
  store.subscribe(() => followLanguage(store.getState()))
  // The REST layer can end a session through this without importing the account feature or the
  // navigation.
  provideEndSession((dispatch, message) => {
    dispatch(account.handleLogout({}))
    openErrorAuth(message)
  })
  // Restoring begins only after the subscription above, so a stored language is followed as soon
  // as it lands.
  const persistor = persistStore(store)
  providePersistor(persistor, rootStorage)
  return { store, persistor }
}
