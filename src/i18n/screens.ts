import type { ComponentType } from 'react'
import { LanguageModal } from './choice/LanguageModal'

/** The first screen of every new parent comes with the app itself. */
export const screens: { LanguageModal: ComponentType } = { LanguageModal }
