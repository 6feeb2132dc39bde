/*
 * Pairs the active baby's allergies with a test for a single item. An item with an allergen list,
 * even an empty one, is judged by that list, and one without by its own mark.
 */
import { useCallback } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { dataOf } from '@/core/rest'
import { calculateIsBabyAllergic, isMarkedAllergic } from '@/model/allergens'
import type { TrackerSelectedFood } from '../wizards/foodLog'

/** Which of the foods or meals the active baby reacts to. */
export function useAllergyMarks() {
  const allergies = useBabyAllergies()
  const reactsTo = dataOf(allergies)
  const isAllergic = useCallback(
    (item: TrackerSelectedFood) =>
      item.allergens ? calculateIsBabyAllergic(item.allergens, reactsTo) : isMarkedAllergic(item, reactsTo),
    [reactsTo],
  )
  return { allergies, isAllergic }
}
