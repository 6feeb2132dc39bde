/*
 * Splits foods by whether the allergen of their series is done and puts those last, keeping the
 * order within both groups. A food whose allergen isn't known counts as new.
 */
import type { SkillFoodOption } from '@/core/rest'
import { toAllergenId } from '@/model/allergens'
import type { AllergenKnowledge } from '@/model/path'

/** Allergens that the baby doesn't know yet come first. */
export function byNovelty(foods: readonly SkillFoodOption[], knowledge: AllergenKnowledge): SkillFoodOption[] {
  const isDone = ({ serieId = '' }: SkillFoodOption) => {
    const allergen = knowledge.allergenOfSerie(serieId)
    return allergen !== undefined && knowledge.progress[toAllergenId(allergen)] === 'done'
  }
  return [...foods.filter((food) => !isDone(food)), ...foods.filter(isDone)]
}
