import type { TranslationKey } from '@/i18n'

/** The sections of a food's page. */
export const FoodDetailsTabs = {
  None: 'none',
  Introduction: 'introduction',
  NutritionTips: 'health_nutrition',
  HowToServe: 'how_to_serve',
  Choking: 'choking_&_allergens',
  Allergens: 'allergens',
  Videos: 'videos',
  Recipes: 'recipes',
  FAQ: 'faq',
  Tips: 'tips',
} as const

export type FoodDetailsTab = (typeof FoodDetailsTabs)[keyof typeof FoodDetailsTabs]

/** A section with something to read. */
export type FoodSection = Exclude<FoodDetailsTab, 'none'>

export const titles: Record<FoodSection, TranslationKey> = {
  introduction: 'food.introduction',
  health_nutrition: 'food.nutritionTips',
  how_to_serve: 'food.howToServe',
  'choking_&_allergens': 'food.choking',
  allergens: 'food.allergens',
  videos: 'food.videos',
  recipes: 'food.recipes',
  faq: 'food.faq',
  tips: 'food.tips',
}

/** The sections that have a button, in their order, with what product analytics calls them in every language. */
export const FOOD_NAV_TAB_NAMES = {
  introduction: 'Introduction',
  how_to_serve: 'How to Serve',
  'choking_&_allergens': 'Choking',
  allergens: 'Allergens',
  faq: 'FAQ',
  tips: 'Tips',
} as const satisfies Partial<Record<FoodSection, string>>

export type OfferedSection = keyof typeof FOOD_NAV_TAB_NAMES

export const tabs = Object.keys(FOOD_NAV_TAB_NAMES) as OfferedSection[]
