import { PlainScreen } from '@/common/PlainScreen'
import { Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.home]: { component: PlainScreen },
} satisfies Screens
