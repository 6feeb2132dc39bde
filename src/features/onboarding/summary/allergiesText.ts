import { translate, translateMaybe } from '@/i18n'
import { ALL_ALLERGENS_FOR_RECIPES } from '@/model/allergens'

const keys = new Map(Object.entries(ALL_ALLERGENS_FOR_RECIPES).map(([key, value]) => [value as string, key]))

/** The line about a baby's allergies; none where the parents said that there are none. */
export function allergiesText(allergens: readonly string[] = []): string | undefined {
  if (allergens.includes(ALL_ALLERGENS_FOR_RECIPES.none)) return undefined
  if (allergens.length === 0) return translate('tastara.onboardingV3.summary.noAllergies')
  // One that the app has no word for is an allergy all the same.
  const names = allergens.map((value) => translateMaybe(`filters.options.recipeAllergens.${keys.get(value)}`) || value)
  return `${translate('tastara.onboardingV3.summary.allergies')} ${names.join(', ')}`
}
