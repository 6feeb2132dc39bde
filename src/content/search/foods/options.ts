/*
 * Supplies the choices of the food filter forms. Rating, age, allergens and tried are fixed and
 * get their labels from translate at each call, so a new call follows a change of language. The
 * food types are fetched from the content service for a given language and sorted by their order.
 */
import { type Language, translate } from '@/i18n'
import { ALL_ALLERGENS } from '@/model/allergens'
import { itemsOf } from '@/model/records/collections'
import { contentClient } from '../../reading/client'
import { setCorrectLocaleString } from '../../reading/locale'
import { byOrder, type FilterOption, placed } from '../options'

export type FoodType = FilterOption & { order: number; slug: string }

/**
 * Each pair is a translation key and the value to filter by: '36' finds the label, '3 years' goes
 * into the search.
 */
const AGES = [
  ['all', 'all'],
  ['6', '6 months'],
  ['9', '9 months'],
  ['12', '12 months'],
  ['18', '18 months'],
  ['24', '24 months'],
  ['36', '3 years'],
  ['48', '4 years'],
] as const

/** What the food filter forms offer beside the food types, worded in the language in force. */
export const foodFilterOptions = () => ({
  nutritional_rating: [1, 2, 3, 4, 5].map((rating) => ({ label: rating, value: rating })),
  age: AGES.map(([key, value]) => ({ label: translate(`filters.options.age.${key}`), value })),
  allergens: ALL_ALLERGENS.map((value) => ({ label: translate(`filters.options.allergens.${value}`), value })),
  tried: [
    { label: translate('filters.options.tried.tried'), value: 'true' },
    { label: translate('filters.options.tried.notTried'), value: 'false' },
  ],
})

export async function fetchFoodTypes({ locale }: { locale: Language }): Promise<FoodType[]> {
  const answer = await contentClient.query((documents) => documents.QUERY_FOOD_FILTER_OPTIONS, {
    locale: setCorrectLocaleString(locale),
  })
  // The name serves as label and value alike, because the search compares foodType with the name.
  return itemsOf(answer?.foodTypeCollection)
    .map(({ name, order, slug }) => ({ label: name ?? '', value: name ?? '', order: placed(order), slug: slug ?? '' }))
    .sort(byOrder)
}
