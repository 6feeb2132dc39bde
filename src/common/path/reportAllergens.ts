import { orvantaApi, stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { toAllergenId } from '@/model/allergens'

const { markAllergenReported, markAllergenTolerated, retryAllergenV3 } = stagesApi.endpoints

/** What a parent can say of an allergen. "resumed" is a new beginning on the older path. */
const writes = {
  reported: markAllergenReported,
  done: markAllergenTolerated,
  'not-started': retryAllergenV3,
  resumed: orvantaApi.endpoints.retryAllergen,
}

export type SaidOfAllergen = keyof typeof writes

/** Asks nothing before: all but reports go through `clearAllergens`. */
export async function sayOfAllergen(babyId: string, allergen: string, status: SaidOfAllergen): Promise<boolean> {
  const { data, error } = await store.dispatch(writes[status].initiate({ babyId, allergen: toAllergenId(allergen) }))
  // This takes the mark of an allergy away: only a plain yes will do.
  const isYes = status !== 'not-started' || (data as { success?: boolean } | undefined)?.success === true
  return !error && isYes
}

/** After a reaction: it waits for nothing. One after another; false at the first that could not be saved. */
export async function reportAllergens(babyId: string, allergens: readonly string[]): Promise<boolean> {
  for (const allergen of allergens) {
    if (!(await sayOfAllergen(babyId, allergen, 'reported'))) return false
  }
  return true
}
