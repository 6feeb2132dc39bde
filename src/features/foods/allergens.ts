import { ALL_ALLERGENS } from '@/core/constants'
import type { BabyAllergenStatus } from '@/core/rest'
import { getAllergensFromFood, toAllergenId } from '@/features/guided-path/allergens'
import type { OpenedFood } from './ownFood'

/** In food lists and on food pages a food that is free of nothing contains allergens; without a list nothing is known. */
export const containsAllergen = ({ attributes }: OpenedFood): boolean =>
  Array.isArray(attributes?.allergens) && ALL_ALLERGENS.some((group) => !attributes.allergens?.includes(group))

/** Reported after a reaction, or declared in the baby's profile. */
const isAllergy = ({ status }: BabyAllergenStatus) => status === 'reported' || status === 'allergic'

/** Whether the baby is marked as allergic to something in the food. */
export function isMarkedAllergic(food: OpenedFood, babyAllergens: readonly BabyAllergenStatus[] | undefined): boolean {
  const contained: readonly string[] = getAllergensFromFood(food.attributes?.allergens, food.title, food.isCustom)
  return Boolean(
    babyAllergens?.some((allergen) => isAllergy(allergen) && contained.includes(toAllergenId(allergen.name))),
  )
}
