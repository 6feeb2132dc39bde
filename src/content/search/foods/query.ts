import { getSortOptions, type SortKey, type SortOption } from '@/model/sorting'
import type { FoodSearchParams } from '../clients/foodIndex'

/** The values of the food filter forms, the chosen sort among them. */
export type FoodSearchFilters = {
  age?: string | null
  /** The lowest nutrition rating. */
  rating?: number | null
  food_type?: string[]
  /** Groups of which the food must be free. */
  ex_allergens?: string[]
  /** Whether the baby has tried the food; the index can't know, so it is decided on the device. */
  tried?: 'true' | 'false' | null
  orderKey?: SortKey | null
  poopFriendly?: boolean | null
  ironRich?: boolean | null
}

// The uneven blanks are no slips: the index is asked in exactly these texts.
const ages = (...values: string[]) => values.map((value) => `eaterExperience:${value}`).join(' || ')

const ALL_AGES = ages('6 months', '9 months', '12 months', '18 months', '24 months', '3 years', '4 years')

/** A food suits every age from its own on. */
const AGES: Record<string, string> = {
  '6 months': ages('6 months'),
  '9 months': ages('6 months', '9 months'),
  '12 months': ages('12 months', '9 months', '6 months'),
  '18 months': ages('6 months', '9 months', '12 months', ' 18 months'),
  '24 months': ages('6 months', '9 months', '12 months', '18 months', '24 months'),
  '3 years': ages('6 months', '9 months', '12 months', '18 months', '24 months', '3 years'),
}

export const getEaterExperienceFilter = (age: string) => AGES[age] ?? ALL_AGES

const RATINGS = ['nutritionRating:1', ...[2, 3, 4, 5].map((rating) => `nutritionRating: ${rating}`)]

export const getRatingFilter = (rating: string) =>
  RATINGS.slice(Math.max(0, ['1', '2', '3', '4', '5'].indexOf(rating))).join(' || ')

/** Backticks hold together what the filter's grammar would take apart. */
const quoted = (value: string) => (/[[\](),']|&&|\|\|/.test(value) ? `\`${value}\`` : value)

export const isOfType = (type: string) => `foodType: ${quoted(type)}`
export const isOfTypes = (types: readonly string[]) => `foodType: [${types.map(quoted).join(',')}]`

export const getFoodTypeFilter = ([first = '', ...others]: readonly string[]) =>
  others.length > 0 ? isOfTypes([first, ...others]) : isOfType(first)

export const getAllergenFreeFilter = ([first = '', ...others]: readonly string[]) =>
  others.length > 0
    ? [first, ...others].map((allergen) => `allergenFree:${quoted(allergen)}`).join(' && ')
    : `allergenFree: ${quoted(first)}`

const filterOf = ({ age, rating, food_type = [], ex_allergens = [], poopFriendly, ironRich }: FoodSearchFilters) => {
  const parts = [
    age && getEaterExperienceFilter(age),
    rating && getRatingFilter(String(rating)),
    food_type.length > 0 && getFoodTypeFilter(food_type),
    ex_allergens.length > 0 && getAllergenFreeFilter(ex_allergens),
    poopFriendly && 'poopFriendly:true',
    ironRich && 'ironRich:true',
  ].filter((part) => typeof part === 'string')
  // A food must meet every part.
  return parts.map((part) => (parts.length > 1 && part.includes(' || ') ? `(${part})` : part)).join(' && ')
}

/** Much of a page falls away when only tried foods stay. */
export const pageSizeOf = ({ tried }: FoodSearchFilters) => (tried ? 250 : 20)

export const sortOf = ({ orderKey }: FoodSearchFilters): SortOption | undefined =>
  orderKey ? getSortOptions()[orderKey] : undefined

export const buildFoodSearchParams = (filters: FoodSearchFilters = {}) => {
  const sort = sortOf(filters)
  return {
    per_page: pageSizeOf(filters),
    sort_by: `_text_match:desc,${sort ? `${sort.orderBy}:${sort.order}` : 'rank:desc'}`,
    filter_by: filterOf(filters),
  } satisfies Partial<FoodSearchParams>
}
