import { type Language, translate } from '@/i18n'
import { type Items, itemsOf } from '@/model/records/collections'
import { getSortOptions, type SortKey, type SortOption } from '@/model/sorting'
import type { RecipeCategoryOption } from '../../reading/answers'
import { contentClient } from '../../reading/client'
import { setCorrectLocaleString } from '../../reading/locale'
import { byOrder, type FilterOption, placed } from '../options'

export type RecipeSortOption = SortOption

export type RecipeFilterOptions = {
  age: FilterOption[]
  skill_levels: FilterOption[]
  categories: (FilterOption & { order: number; slug: string; id: string })[]
  diet_types: FilterOption[]
  allergens: FilterOption[]
  meals: FilterOption[]
}

const AGES = [
  ['all', 'all'],
  ['6', '6 months'],
  ['9', '9 months'],
  ['12', '12 months'],
  ['18', '18 months'],
  ['24', '24 months'],
] as const

const DIETS = [
  ['glutenFree', 'gluten-free'],
  ['grainFree', 'grain-free'],
  ['vegan', 'vegan'],
  ['vegetarian', 'vegetarian'],
] as const

const ALLERGENS = [
  ['dairy', 'Dairy'],
  ['coconut', 'Coconut'],
  ['egg', 'Egg'],
  ['peanut', 'Peanut'],
  ['sesame', 'Sesame'],
  ['fish', 'Seafood - fish'],
  ['shellfish', 'Seafood - shellfish'],
  ['soy', 'Soy'],
  ['almond', 'Tree nut - almond'],
  ['brazilNut', 'Tree nut - brazil nut'],
  ['cashew', 'Tree nut - cashew'],
  ['hazelnut', 'Tree nut - hazelnut'],
  ['macadamia', 'Tree nut - macadamia'],
  ['pecan', 'Tree nut - pecan'],
  ['pistachio', 'Tree nut - pistachio'],
  ['pineNut', 'Tree nut - pine nut'],
  ['walnut', 'Tree nut - walnut'],
  ['wheat', 'Wheat'],
  ['fpiesTrigger', 'FPIES Trigger'],
] as const

const LEVELS = ['easy', 'moderate', 'ambitious'] as const
const MEALS = ['breakfast', 'lunch', 'dinner', 'side', 'snack', 'daycare', 'dessert'] as const

type Answer = { recipeCategoryCollection?: Items<RecipeCategoryOption> }

const getRecipeCategoriesFilters = (answer?: Answer): RecipeFilterOptions['categories'] =>
  itemsOf(answer?.recipeCategoryCollection)
    .filter(({ includeInFilters }) => includeInFilters)
    .map(({ name, order, slug, sys }) => ({
      label: name ?? '',
      value: name ?? '',
      order: placed(order),
      slug: slug ?? '',
      id: sys.id,
    }))
    .sort(byOrder)

/** As foods are sorted, except that recipes count their readers. */
export function getRecipeSortOptions(): Record<SortKey, RecipeSortOption> {
  const options = getSortOptions()
  return { ...options, popular: { ...options.popular, orderBy: 'post_views_count' } }
}

/** What the recipe filter forms offer, worded in the language in force. Without an answer there are no categories. */
export const filterOptions = ({
  data,
}: {
  data?: Answer
}): { sort: Record<SortKey, RecipeSortOption>; filters: RecipeFilterOptions } => ({
  sort: getRecipeSortOptions(),
  filters: {
    age: AGES.map(([key, value]) => ({ label: translate(`filters.options.age.${key}`), value })),
    skill_levels: LEVELS.map((value) => ({ label: translate(`filters.options.skillLevel.${value}`), value })),
    categories: getRecipeCategoriesFilters(data),
    diet_types: DIETS.map(([key, value]) => ({ label: translate(`filters.options.dietType.${key}`), value })),
    allergens: ALLERGENS.map(([key, value]) => ({ label: translate(`filters.options.recipeAllergens.${key}`), value })),
    meals: MEALS.map((value) => ({ label: translate(`filters.options.meals.${value}`), value })),
  },
})

export const apiFetchRecipeFilters = async ({ locale }: { locale: Language }) =>
  filterOptions({
    data: await contentClient.query((documents) => documents.QUERY_RECIPE_FILTER_OPTIONS, {
      locale: setCorrectLocaleString(locale),
    }),
  })
