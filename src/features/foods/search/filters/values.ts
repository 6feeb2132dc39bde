import type { FoodSearchFilters } from '@/content'

export type FilterValues = FoodSearchFilters & Required<Pick<FoodSearchFilters, 'food_type' | 'ex_allergens'>>

export const NOTHING_CHOSEN: FilterValues = { food_type: [], ex_allergens: [] }

const isChosen = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value))

/** What filters the foods; an empty list, an unticked box and a choice taken back don't. */
export const chosenFilters = (values: FilterValues): FoodSearchFilters =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => isChosen(value)))
