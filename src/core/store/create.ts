import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit'
import { persistReducer, persistStore } from 'redux-persist'
import { authReducer, babiesReducer, handleLogout, userReducer } from '@/account/state'
import { navigate } from '@/core/navigation/navigate'
import { apiSlice } from '@/core/rest'
import { provideEndSession } from '@/core/rest/session'
import { secureStorage, stateStorage } from '@/platform'
import { provideStore } from './access'
import { settingsReducer } from './settingsSlice'
import { uiReducer } from './uiSlice'

const rootReducer = combineReducers({
  user: userReducer,
  ui: uiReducer,
  persistedSettings: settingsReducer,
  babies: babiesReducer,
  auth: persistReducer({ key: 'auth', storage: secureStorage }, authReducer),
  [apiSlice.reducerPath]: apiSlice.reducer,
})

export type RootState = ReturnType<typeof rootReducer>

const persistConfig = {
  key: 'root',
  version: 23,
  storage: stateStorage,
  whitelist: ['user', 'babies', 'persistedSettings'],
}

export function createAppStore() {
  const store = configureStore({
    reducer: persistReducer(persistConfig, rootReducer as Reducer<RootState>),
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }).concat(apiSlice.middleware),
  })
  provideStore(store)
  provideEndSession((dispatch, message) => {
    dispatch(handleLogout({}))
    navigate('ErrorAuth', { message })
  })
  return { store, persistor: persistStore(store) }
}

export type AppStore = ReturnType<typeof createAppStore>['store']
export type AppDispatch = AppStore['dispatch']
