import type { Screens } from '@/core/navigation'
import { LanguageModal } from './LanguageModal'

/** The first screen of every new parent comes with the app itself. */
export const screens = { LanguageModal: { component: LanguageModal } } satisfies Screens
