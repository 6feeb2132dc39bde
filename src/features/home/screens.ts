import { lazyScreen, Routes, type Screens } from '@/core/navigation'
import { loadOlderHome } from './olderHome'

const loadHome = async () => {
  const [{ HomeScreen }] = await Promise.all([import('./HomeScreen'), loadOlderHome()])
  return HomeScreen
}

export const screens = {
  [Routes.home]: { component: lazyScreen(loadHome) },
} satisfies Screens
