/*
 * Offers the auth and profile navigators as lazy screens, each behind its own dynamic import.
 */
import { lazyScreen } from '@/core/navigation'

export const screens = {
  auth: lazyScreen(() => import('./AuthStack').then(({ AuthStack }) => AuthStack)),
  profile: lazyScreen(() => import('./profile/ProfileNavigator').then(({ ProfileNavigator }) => ProfileNavigator)),
}
