import { lazyScreen } from '@/core/navigation/lazyScreen'

export const screens = {
  LanguageModal: lazyScreen(() => import('@/core/navigation/PlainScreen').then(({ PlainScreen }) => PlainScreen)),
}
