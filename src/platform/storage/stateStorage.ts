import { encryptedStorage } from './encrypted'

/** Holds the persisted part of the app's state. */
export const stateStorage = encryptedStorage('state')
