import { lazyScreen } from '@/core/navigation/lazyScreen'

const soon = () => import('@/core/navigation/PlainScreen').then(({ PlainScreen }) => PlainScreen)

export const screens = {
  food: lazyScreen(soon),
  foodsV3: lazyScreen(soon),
  FiltersModal: lazyScreen(soon),
}
