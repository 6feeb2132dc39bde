import { stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { toAllergenId } from '@/model/allergens'

const { markAllergenReported, markAllergenTolerated, retryAllergenV3 } = stagesApi.endpoints

/** What a parent can say of an allergen, by the status that it gets. */
const writes = { reported: markAllergenReported, done: markAllergenTolerated, 'not-started': retryAllergenV3 }

/** One after another; false at the first that could not be saved, and the others are left as they were. */
export async function changeAllergens(
  babyId: string,
  allergens: readonly string[],
  status: keyof typeof writes,
): Promise<boolean> {
  for (const allergen of allergens) {
    const { data } = await store.dispatch(writes[status].initiate({ babyId, allergen: toAllergenId(allergen) }))
    if (!data?.success) return false
  }
  return true
}
