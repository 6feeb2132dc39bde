import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2'
import { secureStorage, stateStorage } from '@/platform'
import { takeLastWrite } from '../lastWrite'
import { migrate, STATE_VERSION } from './migrations'
import { partedStorage } from './partedStorage'

export const rootStorage = partedStorage(stateStorage, takeLastWrite)

/** However long it takes: an app that went on without its stored state would write over it. */
const timeout = 0

/** The tokens are stored apart, encrypted; three slices keep parts of themselves under keys of their own. */
export const rootPersistence = {
  key: 'root',
  version: STATE_VERSION,
  storage: rootStorage,
  timeout,
  serialize: false,
  deserialize: false,
  whitelist: [
    'user',
    'babies',
    'persistedSettings',
    'commonAllergens',
    'openReactions',
    'keptLogs',
    'keptAnswers',
    'shoppingListChecked',
    'cachedSearchApi',
    'api',
  ],
  // Two levels deep, so that a field which a newer version added starts with its initial value.
  stateReconciler: autoMergeLevel2,
  migrate,
}

export const authPersistence = { key: 'auth', timeout, storage: secureStorage, blacklist: ['isLoading'] }
export const guidePersistence = { key: 'guide', timeout, storage: stateStorage, whitelist: ['stored'] }
export const orvantaPersistence = {
  key: 'orvanta',
  timeout,
  storage: stateStorage,
  whitelist: ['stored', 'migratedFromGuide'],
}
export const devModePersistence = { key: 'devMode', timeout, storage: stateStorage, whitelist: ['isEnabled'] }
