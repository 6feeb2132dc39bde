/*
 * Puts the store around the navigator and the dialogs, and draws neither until the persisted state
 * has been restored.
 */
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'
import { DialogHost } from '@/platform'
import { AppNavigator } from './navigation/AppNavigator'
import { createAppStore } from './store/create'

/**
 * Created once as the module loads, so rendering again keeps the same store.
 */
const { store, persistor } = createAppStore()

export const App = () => (
  <Provider store={store}>
    <PersistGate persistor={persistor} loading={null}>
      <AppNavigator />
      <DialogHost />
    </PersistGate>
  </Provider>
)
