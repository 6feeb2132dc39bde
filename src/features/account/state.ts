/*
 * Offers `authListener` as a middleware list and passes on `handleLogout`.
 */
import { authListener } from './auth/listener'

export { handleLogout } from './auth/signOut'

export const middleware = [authListener]
