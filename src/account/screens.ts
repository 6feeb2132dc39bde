import { lazyScreen } from '@/core/navigation'

export const screens = {
  auth: lazyScreen(() => import('./AuthStack').then(({ AuthStack }) => AuthStack)),
  profile: lazyScreen(() => import('./ProfileNavigator').then(({ ProfileNavigator }) => ProfileNavigator)),
}
