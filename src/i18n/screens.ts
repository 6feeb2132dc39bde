import { lazyScreen } from '@/core/navigation/lazyScreen'

export const screens = {
  LanguageModal: lazyScreen(() => import('./choice/LanguageModal').then(({ LanguageModal }) => LanguageModal)),
}
