import type { Language } from '@/i18n'
import type { FoodCollection } from './clients/foodIndex'

export type LanguageState = { persistedSettings: { selectedLanguage: Language | null } }

/** The language whose indexes are searched: English until the parent chooses. */
export const searchLanguage = ({ persistedSettings }: LanguageState): Language =>
  persistedSettings.selectedLanguage ?? 'en'

export const foodCollection = (language: Language): FoodCollection => (language === 'es' ? 'foods_es' : 'foods')
