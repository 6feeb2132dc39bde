import { lazyScreen, Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.home]: { component: lazyScreen(() => import('./HomeScreen').then((module) => module.HomeScreen)) },
} satisfies Screens
