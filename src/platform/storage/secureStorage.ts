import { encryptedStorage } from './encrypted'

/** The sign-in's tokens live here and nowhere else on the device. */
export const secureStorage = encryptedStorage('secrets')
