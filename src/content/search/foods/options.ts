import { type Language, translate } from '@/i18n'
import { ALL_ALLERGENS } from '@/model/allergens'
import { type Items, itemsOf } from '@/model/records/collections'
import type { FoodTypeOption } from '../../reading/answers'
import { contentClient } from '../../reading/client'
import { setCorrectLocaleString } from '../../reading/locale'
import { byOrder, type FilterOption, placed } from '../options'

export type FoodFilterOptions = {
  nutritional_rating: FilterOption<number>[]
  age: FilterOption[]
  food_category: (FilterOption & { order: number; slug: string })[]
  allergens: FilterOption[]
  tried: FilterOption[]
  /** Forms show these two as switches. */
  poopFriendly: false
  ironRich: false
}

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

/** The choices of the food filter forms, worded in the language in force. */
export const transformFilterOptions = (answer?: { foodTypeCollection?: Items<FoodTypeOption> }): FoodFilterOptions => ({
  nutritional_rating: [1, 2, 3, 4, 5].map((rating) => ({ label: rating, value: rating })),
  age: AGES.map(([key, value]) => ({ label: translate(`filters.options.age.${key}`), value })),
  food_category: itemsOf(answer?.foodTypeCollection)
    .map(({ name, order, slug }) => ({ label: name ?? '', value: name ?? '', order: placed(order), slug: slug ?? '' }))
    .sort(byOrder),
  allergens: ALL_ALLERGENS.map((value) => ({ label: translate(`filters.options.allergens.${value}`), value })),
  tried: [
    { label: translate('filters.options.tried.tried'), value: 'true' },
    { label: translate('filters.options.tried.notTried'), value: 'false' },
  ],
  poopFriendly: false,
  ironRich: false,
})

export const apiFetchFilters = async ({ locale }: { locale: Language }): Promise<FoodFilterOptions> =>
  transformFilterOptions(
    await contentClient.query((documents) => documents.QUERY_FOOD_FILTER_OPTIONS, {
      locale: setCorrectLocaleString(locale),
    }),
  )
