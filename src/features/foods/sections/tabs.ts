import type { TranslationKey } from '@/i18n'

/** The sections of a food's page. */
export const FoodDetailsTabs = {
  Introduction: 'introduction',
  HowToServe: 'how_to_serve',
  Choking: 'choking_&_allergens',
  Allergens: 'allergens',
  FAQ: 'faq',
  Tips: 'tips',
} as const

export type FoodDetailsTab = (typeof FoodDetailsTabs)[keyof typeof FoodDetailsTabs]

type Section = {
  label: TranslationKey
  /** What product analytics calls it in every language. */
  tabName: string
}

/** In the order of their buttons. */
export const sections: Record<FoodDetailsTab, Section> = {
  introduction: { label: 'food.introduction', tabName: 'Introduction' },
  how_to_serve: { label: 'food.howToServe', tabName: 'How to Serve' },
  'choking_&_allergens': { label: 'food.choking', tabName: 'Choking' },
  allergens: { label: 'food.allergens', tabName: 'Allergens' },
  faq: { label: 'food.faq', tabName: 'FAQ' },
  tips: { label: 'food.tips', tabName: 'Tips' },
}

export const tabs = Object.keys(sections) as FoodDetailsTab[]
