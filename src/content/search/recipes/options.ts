/*
 * Supplies the choices of the recipe filter forms: fixed ones worded through translations, and
 * categories fetched from the content service. Each choice pairs a label for the reader with a
 * value for the search. The values end up in the filter expression, so changing one changes what
 * is matched, while a label can change freely.
 */
import { type Language, translate } from '@/i18n'
import { itemsOf } from '@/model/records/collections'
import { getSortOptions, type SortKey, type SortOption } from '@/model/sorting'
import { contentClient } from '../../reading/client'
import { setCorrectLocaleString } from '../../reading/locale'
import { byOrder, type FilterOption, placed } from '../options'

export type RecipeCategory = FilterOption & { order: number; slug: string; id: string }

/**
 * The first of each pair is the translation key, the second the value sent. "all" is unknown to
 * the expression builder, whose lookup then gives -1, raised to 0, and so takes every age.
 */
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

/**
 * "Coconut" and "FPIES Trigger" are compared letter by letter in the search request, which then
 * drops meals without a complete allergen list; a rename here must be made there too.
 */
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

/**
 * Each word is both value and translation key. The expression builder has the same three and takes
 * all of them for a level that it doesn't know.
 */
const LEVELS = ['easy', 'moderate', 'ambitious'] as const
const MEALS = ['breakfast', 'lunch', 'dinner', 'side', 'snack', 'daycare', 'dessert'] as const

/** As foods are sorted, except that recipes count their readers. */
export function getRecipeSortOptions(): Record<SortKey, SortOption> {
  const options = getSortOptions()
  // Copies both levels, so the options that foods use stay unchanged.
  return { ...options, popular: { ...options.popular, orderBy: 'post_views_count' } }
}

/** What the recipe filter forms offer beside the categories, worded in the language in force. */
export const recipeFilterOptions = () => ({
  age: AGES.map(([key, value]) => ({ label: translate(`filters.options.age.${key}`), value })),
  skill_levels: LEVELS.map((value) => ({ label: translate(`filters.options.skillLevel.${value}`), value })),
  diet_types: DIETS.map(([key, value]) => ({ label: translate(`filters.options.dietType.${key}`), value })),
  allergens: ALLERGENS.map(([key, value]) => ({ label: translate(`filters.options.recipeAllergens.${key}`), value })),
  meals: MEALS.map((value) => ({ label: translate(`filters.options.meals.${value}`), value })),
})

export async function fetchRecipeCategories({ locale }: { locale: Language }): Promise<RecipeCategory[]> {
  const answer = await contentClient.query((documents) => documents.QUERY_RECIPE_FILTER_OPTIONS, {
    locale: setCorrectLocaleString(locale),
  })
  // The name serves as value too, so a category is looked for by its name in the language asked
  // for. The sort works on the fresh array that map made.
  return itemsOf(answer?.recipeCategoryCollection)
    .filter(({ includeInFilters }) => includeInFilters)
    .map(({ name, order, slug, sys }) => ({
      label: name ?? '',
      value: name ?? '',
      order: placed(order),
      slug: slug ?? '',
      id: sys.id,
    }))
    .sort(byOrder)
}
